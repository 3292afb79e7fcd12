import { config } from '@/core/config/config';
import * as runtime from '@/core/config/selectors';
import { constants } from '@/core/helpers/constants';
import * as session from '@/core/session/selectors';
import { fieldsOf } from '@/core/state/maps/fieldsOf';
import type { RootState } from '@/core/state/RootState';
import { texts } from '@/core/texts/texts';
import { _encode } from './_encode';
import { getDeviceLocale } from './device';

/** What every request but a plain one carries, by the header's name. */
export type SignedRequestHeaders = Record<string, string>;

type Signer = ReturnType<typeof _encode> & { userId: string | null };
type HeaderTable = Record<string, (state: RootState, signer: Signer) => unknown>;

const { accept, contentType } = constants.fetchHeaders;
const seatHeader = (seat: unknown[]) => encodeURI(seat.join(':'));

const setting = fieldsOf('appSettingsReducer');
const selectSeat = fieldsOf('seatReducer')('submittedRoute');

/** "B:3:7": the newer seat choice. */
export const getSeatPathForHeaders = ({ seats: { seatPath } }: RootState) =>
  Array.isArray(seatPath) ? seatPath.join(':') : '';

/*
 * The three request paths send the same headers, each from its own sources and in its own order.
 */

const requestActionHeaders: HeaderTable = {
  Accept: () => accept,
  'Content-Type': () => contentType,
  'Tavlero-Hash': (_, signer) => signer.encoded,
  'Tavlero-User-Id': (_, signer) => signer.userId,
  'Tavlero-Version': () => config.appVersion,
  'Tavlero-Language': () => texts.getLanguage(),
  'Tavlero-App-Token': setting('deviceToken'),
  'Tavlero-FCM-Token': setting('fcmDeviceToken'),
  'Tavlero-User-Seat': state => seatHeader(selectSeat(state)),
  'Tavlero-Client-Info': setting('deviceInfo'),
  'Tavlero-Client-Token': session.getClientToken,
  'Tavlero-Current-Time': (_, signer) => signer.time,
  'Tavlero-Application-Id': () => config.tavleroApplicationId,
  'Tavlero-User-Coordinates': fieldsOf('userReducer')('coordinates'),
  'Tavlero-Device-Country': setting('deviceCountry'),
  'Tavlero-Private-Access-Key': setting('appUnlockKey'),
};

const fetchDataHeaders: HeaderTable = {
  Accept: () => accept,
  'Content-Type': () => contentType,
  'Tavlero-Hash': (_, signer) => signer.encoded,
  'Tavlero-Current-Time': (_, signer) => signer.time,
  'Tavlero-User-Id': (_, signer) => signer.userId,
  'Tavlero-App-Token': () => null,
  'Tavlero-Version': runtime.getApiVersion,
  'Tavlero-Language': state => state.user.profile.language,
  'Tavlero-FCM-Token': session.getFcmToken,
  'Tavlero-User-Seat': state => encodeURI(getSeatPathForHeaders(state)),
  'Tavlero-Client-Info': session.getDeviceInfo,
  'Tavlero-Client-Token': session.getClientToken,
  'Tavlero-Application-Id': runtime.getAppId,
  'Tavlero-User-Coordinates': session.getDeviceCoordinates,
  'Tavlero-Device-Country': session.getDeviceCountry,
  'Tavlero-Device-Locale': getDeviceLocale,
  'Tavlero-Private-Access-Key': session.getAppUnlockKey,
};

const apiClientHeaders: HeaderTable = {
  ...fetchDataHeaders,
  'Tavlero-User-Seat': () => null,
  'Tavlero-Device-Locale': () => '',
};

/**
 * Every header is always sent: nothing travels as "null". Headers hold Latin characters only, and one other
 * in an access key that a guest has typed would stop every request.
 */
const headerText = (value: unknown) => String(value).replace(/[^\x20-\xff]/g, '?');

const fill = (
  table: HeaderTable,
  state: RootState,
  userId: string | null,
  secret: string,
): SignedRequestHeaders => {
  const signer = { userId, ..._encode(userId, secret) };
  return Object.fromEntries(
    Object.entries(table).map(([name, read]) => [name, headerText(read(state, signer))]),
  );
};

/** For request actions. `userId` stands in for the user of the session, `seat` for the submitted one. */
export const getRequestActionHeaders = (state: RootState, userId?: string, seat?: unknown[]) =>
  fill(
    seat ? { ...requestActionHeaders, 'Tavlero-User-Seat': () => seatHeader(seat) } : requestActionHeaders,
    state,
    userId || session.getUserToken(state) || null,
    config.secret,
  );

/** For `fetchData`. */
export const getHeaders = (state: RootState, extra: Record<string, string> = {}) => ({
  ...fill(fetchDataHeaders, state, session.getUserToken(state) || null, runtime.getNetworkSecret(state)),
  ...extra,
});

/** For the API client. */
export const getApiClientHeaders = (state: RootState) =>
  fill(apiClientHeaders, state, session.getUserToken(state) || null, runtime.getNetworkSecret(state));

/** The date of a stored copy: the server answers 304 when it has nothing newer. */
export const getIfModifiedSinceHeader = (ms: number) => new Date(ms).toUTCString();
