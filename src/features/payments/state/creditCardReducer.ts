import { fromJS, Map, type MapOf } from 'immutable';
import { IRequestData } from '@/core/state/requestStatus';
import type { FirstGenerationSlice } from '@/core/state/slice';

export type CreditCardFields = {
  cardIoOpened: boolean;
  cardSettings: Map<string, unknown>;
  saveCardSettings: Map<string, unknown>;
  removeCreditCard: Map<string, unknown>;
  stripePayment: Map<string, unknown>;
  verifonePayment: Map<string, unknown>;
};

declare module '@/core/state/RootState' {
  interface RootState {
    creditCardReducer: MapOf<CreditCardFields>;
  }
}

const deep = (fields: Record<string, unknown>) => fromJS(fields) as Map<string, unknown>;
const idle = { request: false, success: false, failure: false };

export const creditCardReducer: FirstGenerationSlice<CreditCardFields> = {
  initial: () =>
    Map<CreditCardFields>({
      cardIoOpened: false,
      cardSettings: deep({
        id: null,
        title: '',
        cardName: '',
        methodCode: null,
        transactionId: null,
        creationTimeMillis: null,
        amountWithdrawnFromCard: null,
      }),
      saveCardSettings: deep(idle),
      removeCreditCard: deep(idle),
      stripePayment: deep({ stripeInstance: null, stripeSettings: {} }),
      verifonePayment: deep({ verifoneWebViewParamsRequest: { ...IRequestData } }),
    }),
  handlers: {},
};
