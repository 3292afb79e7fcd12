import { parseRemoteMessage } from './parseRemoteMessage';

const tavlero = { type: 'updatecoupons', pnId: 'p1' };
const message = (payload: object, more = {}) => ({
  data: {
    tavlero: JSON.stringify(payload),
    silentInForeground: 'true',
    silentInBackground: 'false',
    ...more,
  },
});

it('reads a message, with the phone’s options that it carries or the usual ones', () => {
  expect(parseRemoteMessage(message(tavlero))).toEqual({
    id: 'p1',
    type: 'updatecoupons',
    payload: { ...tavlero, android: { autoCancel: true } },
    silentInForeground: true,
    silentInBackground: false,
  });
  const android = { ongoing: true };
  expect(parseRemoteMessage(message({ ...tavlero, android }))?.payload.android).toEqual(android);
});

it.each([
  ['without a type', message({ ...tavlero, type: '' })],
  ['that doesn’t say whether it is silent', message(tavlero, { silentInForeground: undefined })],
  ['with a broken part', message(tavlero, { silentInBackground: 'no' })],
  ['with a broken payload', message(tavlero, { tavlero: '{' })],
])('drops a message %s', (_, broken) => expect(parseRemoteMessage(broken)).toBeNull());
