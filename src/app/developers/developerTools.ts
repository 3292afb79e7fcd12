// Teaches import() to fetch scripts. Nothing else has needed the package yet when the build is chosen.
import 'expo';
import type { RouteTitle } from '@/core/navigation/_navPages';
import { redirectToRoute } from '@/core/navigation/routerReducer';
import { routeTo, type OpenerArguments } from '@/core/navigation/routeTo';
import type { AppStore } from '@/core/state/hooks';
import { fixOrder } from '@/features/cart/purchase/fixOrder';
import { submitSiirtoOrder } from '@/features/cart/state/submitSiirtoOrder';
import { setStripePayment } from '@/features/payments/state/creditCardActions';
import { selectSiirtoOrderRequest } from '@/features/payments/state/siirtoPurchasing';
import { loggedEvents } from '@/platform/analyticsServices/analyticsServices';
import { cardTokeniser } from '@/platform/cardTokeniser/cardTokeniser';
import { notificationTray } from '@/platform/pushService/notificationTray';
import type { RealtimeDatabase } from '@/platform/realtimeDatabase/contract';
import { realtimeDatabase } from '@/platform/realtimeDatabase/realtimeDatabase';
import type { Build } from '@brands/build/config';
import { thisBuild } from '../start/startupOverrides';
import { applyTestBuild, type TestBuild } from './testBuild';

/** What builds for developers share with browser tests and the browser's console, as global values. */
export type DeveloperGlobals = {
  /** Set by a test before the page loads. */
  testBuild?: TestBuild;
  appStore: AppStore;
  /** What the device keeps of it is sealed, and can be read only through this. */
  realtimeDatabase: RealtimeDatabase;
  /** `list()` gives the notifications that are up, and `tap(id)` opens one. */
  notificationTray: typeof notificationTray;
  /** What the analytics services were told last. */
  loggedEvents: typeof loggedEvents;
  openPage: <Title extends RouteTitle>(title: Title, ...params: OpenerArguments<Title>) => void;
  /** Gives the card entry page the stand-in of the provider's client. */
  handInTokeniser: () => void;
  /** No page does this: submits the cart for the bank's app, and puts the waiting page in the cart's place. */
  payAtBank: () => Promise<void>;
};

const testBuild = () => (globalThis as Partial<DeveloperGlobals>).testBuild;

const isGallery = () => /^#gallery\//.test(globalThis.location?.hash ?? '');

/** Only a start leads into the gallery, and out of it. An entry with a state is the app's own: the guest went back. */
function restartAtGallery() {
  const began = isGallery();
  globalThis.addEventListener?.('popstate', ({ state }) => {
    if (!state && (began || isGallery())) location.reload();
  });
}

/** Goes on at once with this build, or with the other one that a test or the gallery's address asks for. */
export function chooseBuild(goOn: (build: Build) => void) {
  restartAtGallery();
  const own = thisBuild();
  const inGallery = globalThis.location?.hash.match(/^#gallery\/\w+\/(\w+)/)?.[1];
  const brand = inGallery ?? testBuild()?.brand ?? own.brand;
  const languages = testBuild()?.languagesStack;
  if (brand === own.brand && !languages) return goOn(own);
  void import('./otherBuild').then(({ otherBuild }) =>
    goOn(otherBuild(brand, languages ?? Object.keys(own.texts))),
  );
}

export const readTestBuild = () => applyTestBuild(testBuild());

export function holdOpen(appStore: AppStore) {
  Object.assign(globalThis, {
    appStore,
    realtimeDatabase,
    notificationTray,
    loggedEvents,
    openPage: (title, ...params) =>
      void appStore.dispatch(redirectToRoute(routeTo(title, ...params), 'push')),
    handInTokeniser: () => void appStore.dispatch(setStripePayment({ stripeInstance: cardTokeniser })),
    async payAtBank() {
      await appStore.dispatch(submitSiirtoOrder(fixOrder(appStore.getState()).orderData));
      const { data: siirtoOrder } = selectSiirtoOrderRequest(appStore.getState());
      if (siirtoOrder)
        appStore.dispatch(redirectToRoute(routeTo('SiirtoPurchasing', { siirtoOrder }), 'replace'));
    },
  } satisfies DeveloperGlobals);
}
