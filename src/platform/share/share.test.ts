/*
 * Checks how the browser's and the phone's share functions turn the outcome of a share sheet into
 * the contract's results.
 */
import { Share as Native } from 'react-native';
import { clipboard } from '../clipboard/clipboard';
import { share as shareOnPhone } from './share';
import { share } from './share.web';

const coupon = {
  message: 'A free coffee, https://brand.test/c',
  url: 'https://brand.test/c',
  title: 'A free coffee',
};
/**
 * The browser tells its refusals apart by the error's name, not by its class.
 */
const named = (name: string) => Object.assign(new Error(name), { name });

it.each([
  ['shared', async () => {}],
  ['dismissed', () => Promise.reject(named('AbortError'))],
  ['copied', () => Promise.reject(named('NotAllowedError'))],
  ['copied', undefined],
] as const)('tells that the text was %s', async (result, sheet) => {
  // Clears the calls of earlier rows, as only "copied" may touch the clipboard.
  const copy = jest.spyOn(clipboard, 'copy').mockReset();
  // An undefined `share` plays a browser without a sheet; `configurable` lets the next row define
  // the navigator again.
  Object.defineProperty(globalThis, 'navigator', { value: { share: sheet }, configurable: true });
  expect(await share(coupon)).toBe(result);
  expect(copy.mock.calls).toEqual(result === 'copied' ? [[coupon.message]] : []);
});

it.each([
  ['shared', Native.sharedAction],
  ['dismissed', Native.dismissedAction],
] as const)('tells that a phone’s sheet was %s', async (result, action) => {
  const sheet = jest.spyOn(Native, 'share').mockResolvedValue({ action });
  expect(await shareOnPhone(coupon, { dialogTitle: 'Share' })).toBe(result);
  expect(sheet).toHaveBeenCalledWith(coupon, { dialogTitle: 'Share' });
});
