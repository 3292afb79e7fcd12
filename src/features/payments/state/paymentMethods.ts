import type { PaymentMethod } from '@/api/records';
import { IRequestData, type RequestData } from '@/core/state/requestStatus';
import type { Slice } from '@/core/state/slice';

export type PaymentMethodsState = {
  paymentMethods: PaymentMethod[];
  paymentMethodsRequest: RequestData;
  /** What the next payment is made with. */
  selectedPaymentMethod: PaymentMethod | null;
  /** The method codes that the current shop refuses. */
  disabledPaymentMethods: string[];
  editPaymentMethodRequest: RequestData;
  deletePaymentMethodRequest: RequestData;
  verifonePayment: { verifoneWebViewParamsRequest: RequestData };
  afterpayRequest: RequestData;
  euroloanRequest: RequestData;
  transactionRequest: RequestData;
  payTransactionRequest: RequestData;
  completePayTransactionRequest: RequestData;
  completeAddTransactionRequest: RequestData;
  reservation: { data: unknown; requests: { close: RequestData; get: RequestData } };
  transactionId: string;
  /** A return link that a payment waits for. */
  urlListen: Record<string, unknown> | null;
};

declare module '@/core/state/RootState' {
  interface RootState {
    paymentMethods: PaymentMethodsState;
  }
}

export const paymentMethods: Slice<PaymentMethodsState> = {
  initial: () => ({
    paymentMethods: [],
    paymentMethodsRequest: { ...IRequestData },
    selectedPaymentMethod: null,
    disabledPaymentMethods: [],
    editPaymentMethodRequest: { ...IRequestData },
    deletePaymentMethodRequest: { ...IRequestData },
    verifonePayment: { verifoneWebViewParamsRequest: { ...IRequestData } },
    afterpayRequest: { ...IRequestData },
    euroloanRequest: { ...IRequestData },
    transactionRequest: { ...IRequestData },
    payTransactionRequest: { ...IRequestData },
    completePayTransactionRequest: { ...IRequestData },
    completeAddTransactionRequest: { ...IRequestData },
    reservation: { data: null, requests: { close: { ...IRequestData }, get: { ...IRequestData } } },
    transactionId: '',
    urlListen: null,
  }),
  handlers: {},
};
