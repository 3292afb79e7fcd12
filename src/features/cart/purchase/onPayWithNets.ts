import type { PaymentMethod } from '@/api/records';
import { selectIfNetsInTestMode } from '@/core/config/selectors';
import type { AppStore } from '@/core/state/hooks';
import {
  getNetsMerchantId,
  purchaseByTransactionId,
  type Merchant,
  type Transaction,
} from '@/features/payments/state/paymentMethodActions';
import { cardPayment } from '@/platform/cardPayment/cardPayment';
import type { CardPaymentError } from '@/platform/cardPayment/contract';

/** Stands for a card that isn't stored: the guest types it in at the terminal. */
export const NETS_ANY_CC_ID = 'nets-any';

type Card = Partial<PaymentMethod>;

type NetsPayment = {
  card: Card & { id: string };
  /** In euros. */
  price: number;
  /** Names the merchant. */
  firstProductId: string;
  cvcRequired?: boolean;
  /** The SDK gets the transaction, and with it the means to charge, only after this. */
  beforeCharge: (transactionId: string) => Promise<void>;
};

/** Only the SDK's messages are for the guest; a failed request has none. */
export type NetsResult = { paid: true; transactionId: string } | ({ paid: false } & CardPaymentError);

export const canPayWith = (card: Card | null): card is NetsPayment['card'] =>
  !!card?.id && (card.id === NETS_ANY_CC_ID || !!card.methodName || !!card.data);

function handOverStoredCard(card: Card, cvcRequired: boolean) {
  const { methodName = '', expiryMonth, expiryYear } = card.methodName ? card : (card.data ?? {});
  const expiry = expiryMonth && expiryYear ? `${expiryMonth}/${String(expiryYear).slice(2)}` : '';
  cardPayment.buildTokenCardInfo(card.cardName ?? '', methodName, expiry, cvcRequired, false);
}

/** One visit to the card terminal. */
export async function payWithNets(
  { dispatch, getState }: AppStore,
  { card, price, firstProductId, cvcRequired = true, beforeCharge }: NetsPayment,
): Promise<NetsResult> {
  const merchant = await new Promise<Merchant | null>(onSuccess =>
    dispatch(
      getNetsMerchantId({ productId: firstProductId }, { onSuccess, onFailure: () => onSuccess(null) }),
    ),
  );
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
        cardPayment.buildTransactionInfo(
          transactionId,
          transaction.redirectSuccess,
          transaction.redirectError,
        );
      } else {
        cardPayment.buildTransactionInfo('', '', '');
        cardPayment.setRegisterApiError();
        cardPayment.resetTransactionInfo();
      }
      cardPayment.unsubscribeStart();
    };

    cardPayment.listen({
      onSuccess: () => end(transactionId ? { paid: true, transactionId } : { paid: false }),
      onError: error => end({ paid: false, message: error?.message, inDoubt: error?.inDoubt }),
    });
    cardPayment.resetTransactionInfo();
    cardPayment.buildMerchantInfo(merchantId, !!selectIfNetsInTestMode(getState()), cvcRequired, false);
    cardPayment.buildOrderInfo(price, currencyCode);
    if (card.id !== NETS_ANY_CC_ID) handOverStoredCard(card, cvcRequired);
    cardPayment.listenStart(() =>
      dispatch(
        purchaseByTransactionId({
          paymentMethodId: card.id,
          amount: price,
          onSuccess: transaction => void giveTransaction(transaction),
          onFailure: () => void giveTransaction(),
        }),
      ),
    );
    cardPayment.start();
  });
}
