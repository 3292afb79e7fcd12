import { FirebaseDatabase } from '@/core/database/FirebaseDatabase';
import { noop } from '@/core/helpers/noop';
import type { CopyPlace } from './copyPlaceOf';
import { cartCopyOf } from './readCartCopy';
import type { SyncedCart } from './SyncedCart';

/**
 * How the cart here and its copy stand to each other.
 *
 * - `unread`: the database hasn't answered yet. Nothing is written, as the copy may hold the cart of another device.
 * - `heard`: it has, and the cart isn't settled with it yet, because it is being bought.
 * - `shared`: each version that is made here is written, and each that another device makes is taken over.
 */
type Stage = 'unread' | 'heard' | 'shared';

type Listening = {
  id: string;
  stage: Stage;
  /** The newest copy that the cart isn't settled with, null when there is none. */
  news?: { copy: Partial<SyncedCart> | null };
  stop: () => void;
};

/** Hears what becomes of a copy in the database, of one at a time. */
export function copyListener(onNews: () => void) {
  let listening: Listening | undefined;

  /** Whatever was heard of the copy until now is settled. */
  function share(current: Listening) {
    current.stage = 'shared';
    current.news = undefined;
  }

  return {
    /** Leaves the copy before, if this is another one, or none. */
    listenTo(place: CopyPlace | undefined) {
      if (place?.id === listening?.id) return;
      listening?.stop();
      listening = undefined;
      if (!place) return;

      const current: Listening = { id: place.id, stage: 'unread', stop: noop };
      listening = current;
      current.stop = FirebaseDatabase.listenUserData(place.userId, place.route, value => {
        if (listening !== current) return;
        if (current.stage === 'unread') current.stage = 'heard';
        current.news = { copy: cartCopyOf(value) };
        onNews();
      });
    },

    /** Says whether the cart may be written over this copy. Then the news of it are out of date. */
    mayReplace({ id }: CopyPlace) {
      if (listening?.id !== id || listening.stage === 'unread') return false;
      share(listening);
      return true;
    },

    /** Tells each news once. */
    takeNews() {
      if (!listening?.news) return undefined;
      const news = { ...listening.news, id: listening.id, isFirst: listening.stage === 'heard' };
      share(listening);
      return news;
    },
  };
}
