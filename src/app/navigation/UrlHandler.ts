import type { EventRecord } from '@/api/records';
import { config } from '@/core/config/config';
import { _navPages } from '@/core/navigation/_navPages';
import { redirectToRoute, selectRoute, type RedirectMethod } from '@/core/navigation/routerReducer';
import type { RouteTitle } from '@/core/navigation/_navPages';
import type { AppStore } from '@/core/state/hooks';
import { submitRecommendCode } from '@/features/account/state/userReducerActions';
import { loadEventByUrl } from '@/features/catalogue/state/eventsActions';
import { selectEventByUrl, selectEventByUrlError, selectEvents } from '@/features/catalogue/state/eventsSelectors';
import { selectCurrentEvent } from '@/features/catalogue/state/mainSelectors';
import { openDataSource } from '@/features/catalogue/state/openDataSource';

export type ParsedLink = { appName: string; page: string; params: string[] };

export const startPageRoute = () => ({ ..._navPages[config.UI_CONFIG.StartPage.id as RouteTitle] });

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
    const parameter = link?.params[0];
    if (link?.page === 'event' && parameter) return this.openEventOf(parameter);
    if (link?.page === 'referrer' && parameter) this.store.dispatch(submitRecommendCode(parameter));

    if (isStart) this.goToStartPage('resetTo');
    if (link?.page === 'payment') return false;
    if (link?.page !== 'event' && link?.page !== 'referrer') throw new Error('No case for link was found!');
  }

  private goToStartPage(method: RedirectMethod) {
    this.store.dispatch(redirectToRoute(startPageRoute(), method));
  }

  private openEventOf(id: string) {
    const { store } = this;
    const listed = selectEvents(store.getState()).find(event => String(event.id) === id);
    if (listed) return this.openEvent(listed);

    let found: unknown;
    let failure: unknown;
    const unsubscribe = store.subscribe(() => {
      const state = store.getState();
      const event = selectEventByUrl(state);
      const error = selectEventByUrlError(state);
      const isFound = !found && event;
      const isFailed = !failure && error;
      [found, failure] = [event, error];
      if (!isFound && !isFailed) return;
      unsubscribe();
      if (isFound) this.openEvent(event);
      else this.goToStartPage('resetTo');
    });
    store.dispatch(loadEventByUrl(this.url));
  }

  private openEvent(event: EventRecord) {
    const state = this.store.getState();
    const current = selectCurrentEvent(state);
    // The guest is on this event's pages already.
    if (current?.id === event.id && !selectRoute(state)?.inDependOnEvent) return;

    const { GroupedPageKey, MainPageKey } = config.UI_CONFIG.EventsPage;
    const page = event.groupedEvents?.length ? GroupedPageKey : MainPageKey;
    this.store.dispatch(openDataSource(event, 'EVENT'));
    this.store.dispatch(
      redirectToRoute(
        {
          ..._navPages[page as RouteTitle],
          prevEvent: current,
          nextEvent: event,
          onBackPress: () => this.goToStartPage('replacePreviousAndPop'),
        },
        'push',
      ),
    );
  }
}
