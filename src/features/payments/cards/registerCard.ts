import type { PaymentMethod } from '@/api/records';
import { selectIfNetsInTestMode, selectNetsMerchantId } from '@/core/config/selectors';
import type { AppStore } from '@/core/state/hooks';
import type { Callbacks } from '@/core/state/workers/callbacks';
import { texts } from '@/core/texts/texts';
import { NetsSdk } from '@/platform/cardPayment/cardPayment';
import type { CardPaymentListener } from '@/platform/cardPayment/contract';
import { toast } from '@/platform/toast/toast';
import { selectRefusedMethods } from '../state/cartCardSelectors';
import {
  addCardPaymentMethod,
  completeAddTransaction,
  getPaymentMethods,
  selectPaymentMethod,
  type Transaction,
} from '../state/paymentMethodActions';
import { getPaymentMethods as selectMethods } from '../state/paymentMethodSelectors';
import { keepPickedCard } from './pickedCard';

/**
 * Has the terminal take a new card and the server store it, and tells the guest how that ended, on whichever
 * page. `onTaken` is called when the terminal has closed and the server's turn begins.
 */
export function registerCard(store: AppStore, onTaken?: () => void) {
  return new Promise<void>(resolve => {
    const end = (text: string) => {
      toast.show(text);
      resolve();
    };
    onAddMethodWithNets(store, {
      async onSuccess() {
        onTaken?.();
        end((await storeCard(store)) ? texts.ccAddedSuccessfully : texts.ccAddingErrorText);
      },
      onError: error => end(error?.message || texts.ccAddingErrorText),
    });
  });
}

/** One run of the terminal. Only the terminal calls the listener, so its errors are fit for the guest. */
function onAddMethodWithNets(
  { dispatch, getState }: AppStore,
  listener: CardPaymentListener,
  { cvcRequired = true } = {},
) {
  let over = false;

  function handOver(transaction?: Transaction | null) {
    // The terminal may be in its next run by now.
    if (over) return;
    if (transaction?.transactionId) {
      NetsSdk.buildTransactionInfo(
        transaction.transactionId,
        transaction.redirectSuccess,
        transaction.redirectError,
      );
    } else {
      NetsSdk.buildTransactionInfo('', '', '');
      NetsSdk.resetTransactionInfo();
    }
    NetsSdk.unsubscribeStart();
  }

  NetsSdk.listen({
    onSuccess() {
      over = true;
      listener.onSuccess();
    },
    onError(error) {
      over = true;
      listener.onError(error);
    },
  });
  NetsSdk.resetTransactionInfo();
  const state = getState();
  NetsSdk.buildMerchantInfo(
    selectNetsMerchantId(state) ?? '',
    selectIfNetsInTestMode(state) ?? false,
    cvcRequired,
    true,
  );
  NetsSdk.listenStart(() =>
    dispatch(addCardPaymentMethod({ onSuccess: handOver, onFailure: () => handOver() })),
  );
  NetsSdk.start();
}

/** Whether the guest has the card now. Where the answer is lost the server may still have stored it: the list tells. */
async function storeCard({ dispatch, getState }: AppStore) {
  const known = new Set(selectMethods(getState()).map(({ id }) => id));
  if (await listFrom(callbacks => dispatch(completeAddTransaction(callbacks)))) return true;

  const methods = await listFrom(callbacks => dispatch(getPaymentMethods(callbacks)));
  const added = methods?.find(({ id }) => !known.has(id));
  if (!added) return false;
  // As the lost answer would have done.
  await keepPickedCard(added);
  if (!selectRefusedMethods(getState()).includes(added.methodCode)) dispatch(selectPaymentMethod(added));
  return true;
}

const listFrom = (ask: (callbacks: Callbacks<PaymentMethod[]>) => void) =>
  new Promise<PaymentMethod[] | null>(resolve =>
    ask({ onSuccess: reply => resolve(Array.isArray(reply) ? reply : null), onFailure: () => resolve(null) }),
  );
