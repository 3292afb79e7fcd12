/*
 * Checks both clipboards without a real one: the browser's runs against a made-up `document` and
 * `navigator`, the phone's against a mocked `expo-clipboard`. `setBrowser` decides whether the
 * newer browser API exists.
 */
import { clipboard as phone } from './clipboard';
import { clipboard } from './clipboard.web';

const mockCopy = jest.fn();
jest.mock('expo-clipboard', () => ({ setStringAsync: (text: string) => mockCopy(text) }));

const field = { value: '', style: {}, select: jest.fn(), remove: jest.fn() };
const execCommand = jest.fn();

beforeEach(() => {
  // Also drops return values, so `execCommand` gives undefined, which counts as a refusal, unless
  // a test sets it.
  jest.resetAllMocks();
  const document = { createElement: () => field, body: { append: jest.fn() }, execCommand };
  Object.assign(globalThis, { document });
});

function setBrowser(writeText?: () => Promise<void>) {
  const value = { clipboard: writeText && { writeText } };
  Object.defineProperty(globalThis, 'navigator', { value, configurable: true });
}

it('copies in the old way where the browser has or allows no other', async () => {
  execCommand.mockReturnValue(true);
  // Undefined leaves `navigator.clipboard` missing, which throws at once; the other rejects later.
  // Both must end in the text field, hence two calls below.
  for (const writeText of [undefined, () => Promise.reject(new Error('Not allowed'))]) {
    setBrowser(writeText);
    await clipboard.copy('info@venue.test');
    expect(field.value).toBe('info@venue.test');
  }
  expect(execCommand).toHaveBeenCalledTimes(2);
  expect(field.remove).toHaveBeenCalledTimes(2);
});

it('says so when nothing was copied', async () => {
  setBrowser();
  await expect(clipboard.copy('info@venue.test')).rejects.toThrow();
});

it('copies on a phone, or says that it can’t', async () => {
  await phone.copy('info@venue.test');
  expect(mockCopy.mock.calls).toEqual([['info@venue.test']]);
  mockCopy.mockRejectedValue(new Error('No clipboard'));
  await expect(phone.copy('info@venue.test')).rejects.toThrow();
});
