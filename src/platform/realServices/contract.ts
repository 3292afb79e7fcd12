import type { AnalyticsServices } from '../analyticsServices/contract';
import type { BeaconRanging } from '../beaconRanging/contract';
import type { Bluetooth } from '../bluetooth/contract';
import type { CardPayment } from '../cardPayment/contract';
import type { PushService } from '../pushService/contract';
import type { RealtimeDatabase } from '../realtimeDatabase/contract';
import type { SignInProviders } from '../signInProviders/contract';

/**
 * The adapters of the services whose native code this build holds. Each function loads its adapter, so call it only
 * when the service is needed. It gives nothing where the stand-in has to serve.
 */
export interface LinkedServices {
  push?(): PushService | undefined;
  database?(): RealtimeDatabase | undefined;
  bluetooth?(): Bluetooth | undefined;
  beaconRanging?(): BeaconRanging | undefined;
  firebaseAuth?(): SignInProviders['firebase'] | undefined;
  firebaseAnalytics?(): AnalyticsServices['firebase'] | undefined;
  facebookEvents?(): AnalyticsServices['facebook'] | undefined;
  facebookLogin?(): SignInProviders['facebook'] | undefined;
  googleSignIn?(): SignInProviders['google'] | undefined;
  cardPayment?(): CardPayment | undefined;
  /** Loads nothing. */
  hasFirebase?(): boolean;
}
