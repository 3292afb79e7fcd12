import type { PaymentMethod } from '@/api/records';
import { reloadAppHelper } from '@/core/helpers/reloadAppHelper';
import { actionTypes } from '@/core/state/actionTypes';
import { mapOf, type MapOf } from '@/core/state/maps/MapOf';
import { followRequest } from '@/core/state/outcomes/followRequest';
import {
  IRequestData,
  isError,
  isLoading,
  isSuccess,
  type RequestData,
} from '@/core/state/outcomes/requestStatus';
import type { FirstGenerationSlice } from '@/core/state/slice';

export type CardSettings = Omit<Partial<PaymentMethod>, 'id' | 'methodCode'> & {
  id: string | null;
  methodCode: string | null;
  transactionId: string | null;
  creationTimeMillis: number | null;
  amountWithdrawnFromCard: number | null;
};

/** `success` is the guest's new list. */
export type CardRequest = { request: boolean; success: PaymentMethod[] | false; failure: boolean };

type CreditCardFields = {
  /** The card scanner is open. */
  cardIoOpened: boolean;
  /** The card that the guest renames. */
  cardSettings: CardSettings;
  saveCardSettings: CardRequest;
  removeCreditCard: CardRequest;
  stripePayment: { stripeInstance: unknown; stripeSettings: Record<string, unknown> };
  verifonePayment: { verifoneWebViewParamsRequest: RequestData };
};

type State = MapOf<CreditCardFields>;

declare module '@/core/state/RootState' {
  interface RootState {
    creditCardReducer: State;
  }
}

const noCard: CardSettings = {
  id: null,
  title: '',
  cardName: '',
  methodCode: null,
  transactionId: null,
  creationTimeMillis: null,
  amountWithdrawnFromCard: null,
};
const idle: CardRequest = { request: false, success: false, failure: false };
const verifone = (request: Partial<RequestData> = {}) => ({
  verifoneWebViewParamsRequest: { ...IRequestData, ...request },
});

const initial = (): State =>
  mapOf<CreditCardFields>({
    cardIoOpened: false,
    cardSettings: noCard,
    saveCardSettings: idle,
    removeCreditCard: idle,
    stripePayment: { stripeInstance: null, stripeSettings: {} },
    verifonePayment: verifone(),
  });

/** The answer is the guest's new list. One without it counts as a failure. */
const inFlags =
  (field: 'saveCardSettings' | 'removeCreditCard') =>
  (state: State, { status, data }: RequestData) => {
    const success = isSuccess(status) && Array.isArray(data) && data;
    return state.set(field, { request: isLoading(status), success, failure: !isLoading(status) && !success });
  };

export const creditCardReducer: FirstGenerationSlice<CreditCardFields> = {
  initial,
  handlers: {
    [actionTypes.OPEN_CARD_IO]: state => state.set('cardIoOpened', true),
    [actionTypes.CLOSE_CARD_IO]: state => state.set('cardIoOpened', false),

    // Nothing of the card opened before: its name would be saved to this one.
    [actionTypes.SET_CARD_DATA]: (state, { card }) => state.set('cardSettings', { ...noCard, ...card }),
    [actionTypes.CHANGE_CARD_DATA]: (state, { value, param }) =>
      state.update('cardSettings', settings => ({ ...settings, [param]: value })),
    ...followRequest('SAVE_CARD_SETTINGS', inFlags('saveCardSettings')),
    ...followRequest('REMOVE_CREDIT_CARD', inFlags('removeCreditCard')),

    [actionTypes.SET_STRIPE_PAYMENT]: (state, { stripeInstance, stripeSettings }) =>
      state.update('stripePayment', before => ({
        stripeInstance: stripeInstance ?? before.stripeInstance,
        stripeSettings: { ...before.stripeSettings, ...stripeSettings },
      })),
    ...followRequest('GET_VERIFONE_WEB_VIEW_PARAMS', (state: State, { status, data }) =>
      state.set('verifonePayment', verifone({ status, data, error: isError(status) || null })),
    ),
    [actionTypes.RESET_VERIFONE_WEB_VIEW_PARAMS]: state => state.set('verifonePayment', verifone()),

    [actionTypes.RELOAD_APP]: state => reloadAppHelper(state, initial()),
  },
};
