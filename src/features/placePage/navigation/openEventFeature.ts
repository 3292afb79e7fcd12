/*
 * Decides what a press on an event's feature opens. A table maps known types to openers that push
 * a route, ask for data or leave for another app; other types get the common page, chosen by the
 * feature's own type. A bare seat target overrides the table as long as the guest has no seat, and
 * `afterSeat` then takes control. Openers receive the whole press and pick what they need from it.
 */
import { Platform } from 'react-native';
import type { EventRecord, FeatureRecord } from '@/api/records';
import { config } from '@/core/config/config';
import { constants } from '@/core/helpers/constants';
import { featureTypes } from '@/core/helpers/featureTypes';
import { couponsRoute } from '@/core/navigation/couponsRoute';
import type { Navigator } from '@/core/navigation/Navigator';
import { routeTo } from '@/core/navigation/routeTo';
import { tabPages } from '@/core/navigation/tabPages';
import { ticketsListRoute } from '@/core/navigation/ticketsListRoute';
import { setStartPageTab } from '@/core/navigation/uiReducer';
import type { AppStore } from '@/core/state/hooks';
import { deliveryTypeOf, hasTextTarget, readTarget } from '@/features/dataSource/rules/featureTarget';
import { getLineupsData, loadOpeningGoal } from '@/features/matchday/state/matchdayActions';
import { afterSeat, lacksSeat } from '@/features/shops/navigation/afterSeat';
import { openApp } from './openApp';

declare module '@/core/navigation/RouteRecord' {
  interface RouteParams {
    /** A `FeaturePage` has no screen of its own: the feature's type chooses one. */
    FeaturePage: { featureType: string; selectedFeature: FeatureRecord; delivery: string };
  }
}

type Press = { feature: FeatureRecord; event: EventRecord; store: AppStore; navigator: Navigator };

const types = constants.eventFeatureTypes;

/**
 * Asks for the navigator alone, so that it can be called without a feature or an event.
 */
export const openTickets = ({ navigator }: Pick<Press, 'navigator'>) => navigator.push(ticketsListRoute());

const backgroundOf = (feature: FeatureRecord) => readTarget(feature).backgroundUrl;

/**
 * The keys are the feature types, and a type missing here falls through to the common page.
 * Openers return nothing, so the caller does not wait for what they start.
 */
const openers: Record<string, (press: Press) => void> = {
  [types.coreWebview]: ({ feature, navigator }) =>
    navigator.push(routeTo('EventInfoPage', { eventInformationUrl: feature.target })),
  // Takes the address from the event, unlike the entry above, which takes it from the feature's
  // target.
  [types.coreEventinfo]: ({ event, navigator }) =>
    navigator.push(routeTo('EventInfoPage', { eventInformationUrl: event.eventInformationUrl })),
  [types.coreOpenapp]({ feature }) {
    // A target without these fields gives empty strings, so the store's address is still a string.
    // The id is encoded because it is appended to an address: "a&b" becomes "a%26b".
    const { url = '', id = '' } = readTarget(feature);
    const storeUrl = Platform.OS === 'ios' ? config.appStoreUrlIOS : config.appStoreUrl;
    void openApp(url, storeUrl + encodeURIComponent(id));
  },
  [types.coreCoupons]({ store, navigator }) {
    // The tab is set before the route is pushed, so the start page that opens already finds the
    // offers chosen.
    store.dispatch(setStartPageTab(tabPages.OffersPage.page));
    navigator.push(couponsRoute());
  },
  [types.gameOpeninggoal]({ feature, event, store, navigator }) {
    // The request is started first and not awaited: the page opens at once, and the data reaches
    // it through the store.
    store.dispatch(loadOpeningGoal(event.id));
    navigator.push(
      routeTo('OpeningGoalPreview', {
        navTitle: feature.name,
        backgroundImage: backgroundOf(feature),
        selectedFeature: feature,
      }),
    );
  },
  [types.eventLineup]({ feature, event, store, navigator }) {
    store.dispatch(getLineupsData(event.id));
    navigator.push(routeTo('PlayersLineUp', { backgroundImage: backgroundOf(feature) }));
  },
  // The players are those of the contest for the opening goal.
  [types.eventPlayers]({ feature, event, store, navigator }) {
    store.dispatch(loadOpeningGoal(event.id));
    navigator.push(
      routeTo('PlayersSlider', {
        page: 0,
        selectPlayer: null,
        backgroundImage: backgroundOf(feature),
      }),
    );
  },
  [types.coreTickets]: openTickets,
};

/** Features of any other kind have a page in common, which draws itself by the feature's type. */
function featurePage(feature: FeatureRecord) {
  // A type that is not in the list gets no default toolbar and no icons in the bar, but still
  // opens.
  const known = featureTypes.find(({ type }) => type === feature.type);
  return routeTo('FeaturePage', {
    navTitle: feature.name,
    featureType: feature.type,
    selectedFeature: feature,
    delivery: deliveryTypeOf(feature),
    defaultToolbar: known?.defaultToolbar ?? false,
    rightBarIcon: known?.rightBarIcon ?? [],
  });
}

/** Opens what a feature of an event stands for. Those that sell products are opened with their shops. */
export function openEventFeature(press: Press) {
  const { feature, store, navigator } = press;
  // An own-key check, because a type such as "toString" would otherwise find a function inherited
  // from Object.prototype and call it as an opener.
  const open = Object.hasOwn(openers, feature.type) && openers[feature.type];
  // The bare target "SEAT" goes before the type: it leads through the seat page to the common one.
  const seatComesFirst = hasTextTarget(feature) && lacksSeat(feature, store);
  // With the type core/tickets and the target "SEAT", a guest without a seat goes to `afterSeat`,
  // and one who has a seat goes to the tickets. `afterSeat` names the navigator's method, so the
  // common page can be pushed or can replace the seat page.
  if (open && !seatComesFirst) open(press);
  else afterSeat(feature, store, navigator, method => navigator[method](featurePage(feature)));
}
