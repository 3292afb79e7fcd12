import { useEffect, useEffectEvent } from 'react';
import type { Navigator } from '@/core/navigation/Navigator';
import { getAppStartData } from '@/core/session/selectors';
import { useAppStore } from '@/core/state/hooks';
import type { RootState } from '@/core/state/RootState';
import { useStoreChange } from '@/core/state/useStoreChange';
import { openTappedPush } from '../navigation/openTappedPush';
import { setUserRedirectPn } from '../state/pushNotificationActions';
import { selectUserRedirectPn } from '../state/pushNotificationReducer';

type Props = {
  navigator: Navigator;
  /** False while the guest stands before a page that no link may lead round. */
  takesLinks: (navigator: Navigator) => boolean;
};

/** A tap waits for the first start data, but for no later ones: the guest may be standing at the counter. */
const selectDuePush = (state: RootState) => (getAppStartData(state) ? selectUserRedirectPn(state) : null);

/** Opens the page that a tapped push message is about. Every scene has one: the first takes the push away. */
export function PushNotificationRedirect({ navigator, takesLinks }: Props) {
  const store = useAppStore();

  const redirect = () => {
    const push = selectDuePush(store.getState());
    if (!push) return;
    store.dispatch(setUserRedirectPn());
    const starting = navigator.getCurrentRoutes().at(-1)?.title === 'LoadingPage';
    if (push.userInteraction)
      openTappedPush(push.data.tavlero, store, navigator, starting || !takesLinks(navigator));
  };

  const onMount = useEffectEvent(redirect);
  useEffect(() => onMount(), []);
  useStoreChange(selectDuePush, redirect);
  return null;
}
