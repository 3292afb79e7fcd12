import type { PaymentMethod } from '@/api/records';
import { types as appTypes } from '@/core/session/appActions';
import type { ActionOf } from '@/core/state/Actions';
import { actionTypes } from '@/core/state/actionTypes';
import { createType } from '@/core/state/createType';
import { followRequest } from '@/core/state/outcomes/followRequest';
import { IRequestData, isLoading, type RequestData } from '@/core/state/outcomes/requestStatus';
import type { Slice } from '@/core/state/slice';
import { types } from './paymentMethodTypes';

type PaymentMethodsState = {
  paymentMethods: PaymentMethod[];
  paymentMethodsRequest: RequestData;
  /** The newer way to an order pays with it. It follows the cart's card; see `selectedCardMirror`. */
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
  /** Of the payment or registration that is going on; empty when there is none. */
  transactionId: string;
  /** A return link that a payment waits for. */
  urlListen: Record<string, unknown> | null;
};

declare module '@/core/state/RootState' {
  interface RootState {
    paymentMethods: PaymentMethodsState;
  }
}

type State = PaymentMethodsState;
type Step<Action> = (state: State, action: Action) => State;
type Success = { response: unknown };
type RequestField = { [K in keyof State]: State[K] extends RequestData ? K : never }[keyof State];
type Place = (state: State, request: RequestData) => State;

const inField =
  (field: RequestField): Place =>
  (state, request) => ({ ...state, [field]: request });

const takeList = (state: State, paymentMethods: unknown): State =>
  Array.isArray(paymentMethods) ? { ...state, paymentMethods } : state;
const takeResponse: Step<Success> = (state, { response }) => takeList(state, response);
const takeServerResponse: Step<{ serverResponse: unknown }> = (state, { serverResponse }) =>
  takeList(state, serverResponse);

const openTransaction: Step<
  ActionOf<(typeof types)['ADD_CARD_PAYMENT_METHOD' | 'PURCHASE_BY_TRANSACTION_ID']['SUCCESS']>
> = (state, { response }) => ({
  ...state,
  transactionId: response?.transactionId || '',
});
const endTransaction = (state: State): State => ({ ...state, transactionId: '' });
/** The transaction ends with this request, however that goes. */
const endingIn =
  (field: RequestField): Place =>
  (state, request) => {
    const next = inField(field)(state, request);
    return isLoading(request.status) ? next : endTransaction(next);
  };

/** The cart's selection is an empty record while it has none. */
const isMethod = (method: Partial<PaymentMethod> | null): method is PaymentMethod => !!method?.id;

const inVerifone: Place = (state, verifoneWebViewParamsRequest) => ({
  ...state,
  verifonePayment: { verifoneWebViewParamsRequest },
});
const inReservation =
  (name: 'get' | 'close'): Place =>
  (state, request) => ({
    ...state,
    reservation: { ...state.reservation, requests: { ...state.reservation.requests, [name]: request } },
  });
const withReservation = (state: State, data: unknown): State => ({
  ...state,
  reservation: { ...state.reservation, data },
});

export const paymentMethods: Slice<State> = {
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
  handlers: {
    // Without a list these are nobody's cards any more.
    [appTypes.GET_START_DATA.SUCCESS]: (state, { response }) =>
      takeList(state, response.paymentMethods ?? []),
    ...followRequest(types.GET_PAYMENT_METHODS.START, inField('paymentMethodsRequest'), takeResponse),
    ...followRequest(types.EDIT_PAYMENT_METHOD.START, inField('editPaymentMethodRequest'), takeResponse),
    ...followRequest(types.DELETE_PAYMENT_METHOD.START, inField('deletePaymentMethodRequest'), takeResponse),
    ...followRequest(types.REGISTER_EUROLOAN.START, inField('euroloanRequest'), takeResponse),
    ...followRequest(types.REGISTER_AFTER_PAY.START, inField('afterpayRequest')),
    // The cart asks for the same list.
    [actionTypes.GET_CREDIT_CARDS]: (state, action) =>
      'creditCards' in action ? takeList(state, action.creditCards) : state,
    [actionTypes.GET_CREDIT_CARDS_SUCCESS]: takeServerResponse,
    [actionTypes.SEND_SSN_SUCCESS]: takeServerResponse,
    [actionTypes.SEND_EUROLAN_SUCCESS]: takeServerResponse,

    [types.SELECT_PAYMENT_METHOD]: (state, { paymentMethod }) => ({
      ...state,
      selectedPaymentMethod: isMethod(paymentMethod) ? paymentMethod : null,
    }),
    [types.SET_DISABLED_PAYMENT_METHODS]: (state, { payload }) => ({
      ...state,
      disabledPaymentMethods: payload.paymentMethods,
    }),

    ...followRequest(types.ADD_CARD_PAYMENT_METHOD.START, inField('transactionRequest'), openTransaction),
    ...followRequest(
      types.COMPLETE_ADD_TRANSACTION.START,
      endingIn('completeAddTransactionRequest'),
      takeResponse,
    ),
    ...followRequest(
      types.PURCHASE_BY_TRANSACTION_ID.START,
      inField('payTransactionRequest'),
      openTransaction,
    ),
    ...followRequest(types.COMPLETE_PAY_TRANSACTION.START, endingIn('completePayTransactionRequest')),
    [types.COMPLETE_PURCHASE_BY_TRANSACTION_ID.SUCCESS]: endTransaction,
    [types.COMPLETE_PURCHASE_BY_TRANSACTION_ID.FAILURE]: endTransaction,
    // A payment pays one order: the next one may be free and must not name it.
    [actionTypes.SET_ORDER_INFO]: endTransaction,
    [createType('PURCHASE_SUCCESS', 'cart')]: endTransaction,

    ...followRequest(types.GET_VERIFONE_WEB_VIEW_PARAMS.START, inVerifone),
    [types.RESET_VERIFONE_WEB_VIEW_PARAMS]: state => inVerifone(state, { ...IRequestData }),
    ...followRequest(types.GET_RESERVATION.START, inReservation('get'), (state, { response }) =>
      withReservation(state, response),
    ),
    ...followRequest(types.CLOSE_RESERVATION.START, inReservation('close'), state =>
      withReservation(state, null),
    ),
    [types.SET_RESERVATION]: (state, { payload }) => withReservation(state, payload),
    [types.SET_URL_LISTEN]: (state, { payload }) => ({ ...state, urlListen: { ...payload } }),
    [types.CLEAR_URL_LISTEN]: state => ({ ...state, urlListen: null }),
  },
};
