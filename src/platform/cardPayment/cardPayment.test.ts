import { cancelRun, NetsSdk, confirmRun, openRun } from './cardPayment';
import { readCard } from './readCard';

const visa = { number: '4242 4242 4242 4242', expiry: '7/30', cvc: '123' };
const facts = { methodCode: 'nets-visa', last4: '4242', expiryMonth: 7, expiryYear: 2030 } as const;

// Months count from 0 in `Date`, so today is 30 June 2026: 05/2026 is over, while 06/26 still
// holds.
it.each([
  ['a card', visa, facts],
  ['a mistyped number', { ...visa, number: '4242 4242 4242 4243' }, 'number'],
  ['a card of another kind', { ...visa, number: '6011 1111 1111 1117' }, 'number'],
  ['a card that ended last month', { ...visa, expiry: '05/2026' }, 'expiry'],
  ['a card in its last month', { ...visa, expiry: '06/26' }, { ...facts, expiryMonth: 6, expiryYear: 2026 }],
  ['a month that is none', { ...visa, expiry: '13/30' }, 'expiry'],
  ['a short security code', { ...visa, cvc: '12' }, 'cvc'],
])('reads %s', (_, card, read) => expect(readCard(card, new Date(2026, 5, 30))).toEqual(read));

describe('a run', () => {
  const terminal = jest.fn();
  const listener = { onSuccess: jest.fn(), onError: jest.fn() };
  const giveTransaction = () => NetsSdk.buildTransactionInfo('t1', '/success', '/error');

  /** The app's side, as far as the form on the screen. */
  function open(onStart = giveTransaction, testMode = true) {
    NetsSdk.listen(listener);
    NetsSdk.resetTransactionInfo();
    NetsSdk.buildMerchantInfo('merchant', testMode, true, true);
    NetsSdk.listenStart(onStart);
    NetsSdk.start();
    return openRun.get()!;
  }

  beforeEach(() => {
    // Also drops answers queued with `mockResolvedValueOnce`, so none slips into the next test.
    jest.resetAllMocks();
    terminal.mockResolvedValue({ ok: true });
    globalThis.fetch = terminal;
  });

  it('reports the card to the payment service before it reports success', async () => {
    terminal.mockImplementation(async () => {
      // A failure here is swallowed as a lost answer by the code that reports; it shows below,
      // when `onSuccess` hasn't been called.
      expect(listener.onSuccess).not.toHaveBeenCalled();
      return { ok: true };
    });
    await confirmRun(open(), { card: facts, declined: false });
    expect(terminal).toHaveBeenCalledWith(
      '/success',
      expect.objectContaining({ body: JSON.stringify(facts) }),
    );
    expect(listener.onSuccess).toHaveBeenCalledTimes(1);
    expect(openRun.get()).toBeNull();
  });

  // A decline is reported to the error address. An empty transaction has no address to report to,
  // so nothing is sent.
  it.each([
    ['the card is declined', giveTransaction, true, ['/error']],
    ['the server opens no transaction', () => NetsSdk.buildTransactionInfo('', '', ''), false, []],
  ])('fails when %s', async (_, onStart, declined, reported) => {
    await confirmRun(open(onStart), { card: facts, declined });
    expect(terminal.mock.calls.map(([address]) => address)).toEqual(reported);
    expect(listener.onError).toHaveBeenCalledWith({ message: expect.any(String) });
    expect(listener.onSuccess).not.toHaveBeenCalled();
  });

  // A 404 is a clear refusal and ends the run at once. A 502 leaves open whether the charge went
  // through, so it is asked a second time; even a 404 then can't clear the doubt about the first.
  it.each([
    [[404], undefined],
    [[502, 502], true],
    [[502, 404], true],
  ])('ends after the answers %j to its success, in doubt: %s', async (statuses, inDoubt) => {
    for (const status of statuses) terminal.mockResolvedValueOnce({ ok: false, status });
    await confirmRun(open(), { card: facts, declined: false });
    expect(terminal).toHaveBeenCalledTimes(statuses.length);
    expect(listener.onError.mock.calls).toEqual([[{ message: expect.any(String), inDoubt }]]);
  });

  it('takes no card outside test mode', () => {
    const onStart = jest.fn();
    // `start` refuses before any form opens, so there is no run, and the transaction is never
    // asked for.
    expect(open(onStart, false)).toBeNull();
    expect(listener.onError.mock.calls).toEqual([[{ message: expect.stringContaining('Korttimaksut') }]]);
    expect(onStart).not.toHaveBeenCalled();
  });

  it('is not given up once its success is being reported', async () => {
    const run = open();
    terminal.mockImplementation(async () => {
      // Gives up in the middle of the report, when `reportedRun` already holds the run and the
      // cancelling is ignored.
      cancelRun(run);
      return { ok: true };
    });
    await confirmRun(run, { card: facts, declined: false });
    expect(listener.onError).not.toHaveBeenCalled();
    expect(listener.onSuccess).toHaveBeenCalledTimes(1);
  });

  it('charges nothing when the guest gives up before the transaction is there', async () => {
    const run = open(() => {});
    // Not awaited yet, as it waits for the transaction. It has run far enough to take one when
    // `giveTransaction` is called below.
    const confirmed = confirmRun(run, { card: facts, declined: false });
    cancelRun(run);
    giveTransaction();
    await confirmed;
    // The late transaction is reported as failed, though the run has ended. The listener heard of
    // the cancelling and hears no second error, since a closed run finishes silently.
    expect(terminal.mock.calls.map(([address]) => address)).toEqual(['/error']);
    expect(listener.onError).toHaveBeenCalledTimes(1);
  });
});
