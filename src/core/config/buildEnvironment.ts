import { Platform } from 'react-native';
import { showAlert } from '@/platform/alert/alert';
import { logError } from '@/platform/logError';
import { linkedServices } from '@/platform/realServices/linkedServices';

/**
 * What a builder sets in the environment (`SERVER_URL=https://… npx expo run:android`). The bundler
 * has the same names from `scripts/settings.js`.
 */
export type BuildEnvironment = {
  /** The server's address; it ends in "/user". A web app finds its server where it comes from. */
  SERVER_URL?: string;
  /** The secret that the build shares with its server. */
  NETWORK_SECRET?: string;
  TAVLERO_DOMAIN_REFERENCE?: string;
  NETS_MERCHANT_ID?: string;
  /** Only "false" lets cards be charged. */
  NETS_IS_TEST_MODE?: string;
  GCM_SENDER_ID?: string;
  /** With `GOOGLE_WEB_CLIENT_ID`. The services' other keys go into the native projects: `plugins/services.js`. */
  IOS_CLIENT_ID?: string;
  /** Android draws no map without it. It goes into the native project too, when that is generated. */
  GOOGLE_MAPS_API_KEY?: string;
  E2E?: string;
};

// Each is written out, because the bundler puts the values in place of these very expressions.
export const readBuildEnvironment = (): BuildEnvironment => ({
  SERVER_URL:
    process.env.EXPO_PUBLIC_SERVER_URL || (Platform.OS === 'web' ? `${location.origin}/user` : undefined),
  NETWORK_SECRET: process.env.EXPO_PUBLIC_NETWORK_SECRET,
  TAVLERO_DOMAIN_REFERENCE: process.env.EXPO_PUBLIC_TAVLERO_DOMAIN_REFERENCE,
  NETS_MERCHANT_ID: process.env.EXPO_PUBLIC_NETS_MERCHANT_ID,
  NETS_IS_TEST_MODE: process.env.EXPO_PUBLIC_NETS_IS_TEST_MODE,
  GCM_SENDER_ID: process.env.EXPO_PUBLIC_GCM_SENDER_ID,
  IOS_CLIENT_ID: process.env.EXPO_PUBLIC_IOS_CLIENT_ID,
  GOOGLE_MAPS_API_KEY: process.env.EXPO_PUBLIC_GOOGLE_MAPS_API_KEY,
  E2E: process.env.EXPO_PUBLIC_E2E,
});

/** Tells whoever tries a phone build without the settings that it needs. */
export function announceMissingSettings(environment: BuildEnvironment, isRelease = !__DEV__) {
  if (Platform.OS === 'web') return;
  const missing: string[] = [];
  if (!environment.SERVER_URL) missing.push('SERVER_URL is not set: this build knows no server.');
  if (isRelease && !environment.NETWORK_SECRET) {
    missing.push('NETWORK_SECRET is not set: this build signs its requests with the demo server’s secret.');
  }
  if (isRelease && !environment.NETS_MERCHANT_ID) {
    missing.push('NETS_MERCHANT_ID is not set: this build takes no card payments.');
  }
  if (isRelease && !linkedServices.hasFirebase?.()) {
    const file = Platform.OS === 'ios' ? 'GOOGLE_SERVICES_PLIST' : 'GOOGLE_SERVICES_JSON';
    missing.push(
      `${file} is not set: this build gets no push messages, shares no cart and tells Firebase nothing.`,
    );
  }
  if (missing.length === 0) return;
  logError('Build settings', missing.join(' '));
  showAlert('Build settings', missing.join('\n'));
}
