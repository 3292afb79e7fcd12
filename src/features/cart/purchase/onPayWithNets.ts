import type { PaymentMethod } from '@/api/records';
import { selectIfNetsInTestMode } from '@/core/config/selectors';
import type { AppStore } from '@/core/state/hooks';
import { texts } from '@/core/texts/texts';
import { getBillActualPrice, selectFirstProductId } from '@/features/payments/state/newerCartSelectors';
import {
  getNetsMerchantId,
  purchaseByTransactionId,
  type Merchant,
  type Transaction,
} from '@/features/payments/state/paymentMethodActions';
import { NetsSdk } from '@/platform/cardPayment/cardPayment';
import type { CardPaymentError } from '@/platform/cardPayment/contract';

/** Stands for a card that isn't stored: the guest types it in at the terminal. */
export const NETS_ANY_CC_ID = 'nets-any';

type Card = Partial<PaymentMethod>;

type NetsPayment = {
  card: Card & { id: string };
  /** In euros. At 0 it is the price of the newer cart's bill. */
  price: number;
  /** Names the merchant. Where it is empty, that bill's first product does. */
  firstProductId: string;
  cvcRequired?: boolean;
  /** The SDK gets the transaction, and with it the means to charge, only after this. */
  beforeCharge: (transactionId: string) => Promise<void>;
};

export type NetsResult = { paid: true; transactionId: string } | ({ paid: false } & CardPaymentError);

export const canPayWith = (card: Card | null): card is NetsPayment['card'] =>
  !!card?.id && (card.id === NETS_ANY_CC_ID || !!card.methodName || !!card.data);

function handOverStoredCard(card: Card, cvcRequired: boolean) {
  const { methodName = '', expiryMonth, expiryYear } = card.methodName ? card : (card.data ?? {});
  const expiry = expiryMonth && expiryYear ? `${expiryMonth}/${String(expiryYear).slice(2)}` : '';
  NetsSdk.buildTokenCardInfo(card.cardName ?? '', methodName, expiry, cvcRequired, false);
}

/** One visit to the card terminal. */
export async function onPayWithNets(
  { dispatch, getState }: AppStore,
  { card, price, firstProductId, cvcRequired = true, beforeCharge }: NetsPayment,
): Promise<NetsResult> {
  const productId = firstProductId || selectFirstProductId(getState());
  const amount = price || getBillActualPrice(getState());
  const merchant = await new Promise<Merchant | null | 'unreached'>(onSuccess =>
    dispatch(getNetsMerchantId({ productId }, { onSuccess, onFailure: () => onSuccess('unreached') })),
  );
  if (merchant === 'unreached') return { paid: false, message: texts.paymentServiceUnreachable };
  const { merchantId, currencyCode = '' } = merchant ?? {};
  if (!merchantId) return { paid: false };

  return new Promise(resolve => {
    // Not the slice's: that one outlives a failed payment, and a registration writes it too.
    let transactionId = '';
    let isOver = false;
    const end = (result: NetsResult) => {
      isOver = true;
      resolve(result);
    };

    const giveTransaction = async (transaction?: Transaction | null) => {
      if (!isOver && transaction?.transactionId) await beforeCharge(transaction.transactionId);
      // The guest gave up meanwhile, and the SDK may be busy with the next payment.
      if (isOver) return;
      if (transaction?.transactionId) {
        transactionId = transaction.transactionId;
        NetsSdk.buildTransactionInfo(transactionId, transaction.redirectSuccess, transaction.redirectError);
      } else {
        NetsSdk.buildTransactionInfo('', '', '');
        NetsSdk.setRegisterApiError();
        NetsSdk.resetTransactionInfo();
      }
      NetsSdk.unsubscribeStart();
    };

    NetsSdk.listen({
      onSuccess: () => end(transactionId ? { paid: true, transactionId } : { paid: false }),
      onError: error => end({ paid: false, message: error?.message, inDoubt: error?.inDoubt }),
    });
    NetsSdk.resetTransactionInfo();
    NetsSdk.buildMerchantInfo(merchantId, !!selectIfNetsInTestMode(getState()), cvcRequired, false);
    NetsSdk.buildOrderInfo(amount, currencyCode);
    if (card.id !== NETS_ANY_CC_ID) handOverStoredCard(card, cvcRequired);
    NetsSdk.listenStart(() =>
      dispatch(
        purchaseByTransactionId({
          paymentMethodId: card.id,
          amount,
          onSuccess: transaction => void giveTransaction(transaction),
          onFailure: () => void giveTransaction(),
        }),
      ),
    );
    NetsSdk.start();
  });
}
