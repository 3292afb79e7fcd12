import type { EventRecord } from '@/api/records';
import { config } from '@/core/config/config';
import { redirectToRoute, selectRoute, type RedirectMethod } from '@/core/navigation/routerReducer';
import { routeTo } from '@/core/navigation/routeTo';
import type { AppStore } from '@/core/state/hooks';
import type { RootState } from '@/core/state/RootState';
import { submitRecommendCode } from '@/features/account/state/userActions';
import { eventRoute } from '@/features/catalogue/navigation/openEventPage';
import { selectIsDataSource } from '@/features/dataSource/state/mainSelectors';
import { openDataSource } from '@/features/dataSource/state/openDataSource';
import { loadEventByUrl } from '@/features/events/state/eventsActions';
import {
  selectEventByUrl,
  selectEventByUrlError,
  selectEvents,
} from '@/features/events/state/eventsSelectors';

export type ParsedLink = { appName: string; page: string; params: string[] };

/** The page name of the link that carries a friend's code. */
const externalDeepLinkKey = 'referrer';

export const startPageRoute = () => routeTo(config.UI_CONFIG.StartPage.id);

/** Calls `react` once, with the first value that there is. The request below begins without one. */
function onFirst<Value>(
  store: AppStore,
  select: (state: RootState) => Value,
  react: (value: NonNullable<Value>) => void,
) {
  const unsubscribe = store.subscribe(() => {
    const value = select(store.getState());
    if (!value) return;
    unsubscribe();
    react(value);
  });
}

/** A link can't hold a blank or an "Ä" as it is. Whoever wrote one with a lone "%" meant just that. */
function decoded(text = '') {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}

/**
 * Opens what a link names: `<scheme>://event/<id>` an event's page, `<scheme>://referrer/<code>` hands in a
 * friend's code. `<scheme>://payment/…` belongs to the payment that waits for it.
 */
export class UrlHandler {
  constructor(
    private readonly url: string,
    private readonly store: AppStore,
  ) {}

  static _parsePageToOpen(url = '://'): ParsedLink | null {
    const [appName, ...rest] = url.split('://');
    if (rest.length === 0) return null;
    const [page, ...params] = rest.join('').split('/');
    return { appName: appName!, page: page!, params };
  }

  /** `isStart`: the app was launched by this link, so some page has to open in any case. */
  handleUrl(isStart = false): false | void {
    const link = UrlHandler._parsePageToOpen(this.url);
    const parameter = decoded(link?.params[0]);
    if (link?.page === 'event' && parameter) return this.openEventOf(parameter);
    if (link?.page === externalDeepLinkKey && parameter) this.store.dispatch(submitRecommendCode(parameter));

    if (isStart) this.goToStartPage('resetTo');
    if (link?.page === 'payment') return false;
    if (link?.page !== 'event' && link?.page !== externalDeepLinkKey)
      throw new Error('No case for link was found!');
  }

  private goToStartPage(method: RedirectMethod) {
    this.store.dispatch(redirectToRoute(startPageRoute(), method));
  }

  private openEventOf(id: string) {
    const { store } = this;
    const listed = selectEvents(store.getState()).find(event => String(event.id) === id);
    if (listed) return this.openEvent(listed);

    store.dispatch(loadEventByUrl(this.url));
    const found = (state: RootState) =>
      selectEventByUrl(state) ?? (selectEventByUrlError(state) ? 'nowhere' : null);
    onFirst(store, found, event =>
      event === 'nowhere' ? this.goToStartPage('resetTo') : this.openEvent(event),
    );
  }

  private openEvent(event: EventRecord) {
    const state = this.store.getState();
    // The guest is on this event's pages already.
    if (selectIsDataSource(state, 'EVENT', event.id) && !selectRoute(state)?.inDependOnEvent) return;

    const onBackPress = () => this.goToStartPage('replacePreviousAndPop');
    this.store.dispatch(openDataSource(event, 'EVENT'));
    this.store.dispatch(redirectToRoute(eventRoute(state, event, { onBackPress }), 'push'));
  }
}
