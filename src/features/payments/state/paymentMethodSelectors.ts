import { createSelector } from 'reselect';
import { getAppConfiguration } from '@/core/config/selectors';
import { isLoading } from '@/core/state/outcomes/requestStatus';
import type { RootState } from '@/core/state/RootState';
import { PAYMENT_METHODS } from '../rules/paymentMethodCodes';

export const getPaymentMethods = (state: RootState) => state.paymentMethods.paymentMethods;
export const selectPaymentMethodsRefreshing = (state: RootState) =>
  isLoading(state.paymentMethods.paymentMethodsRequest.status);
export const selectSelectedPaymentMethod = (state: RootState) => state.paymentMethods.selectedPaymentMethod;
export const getSelectedPaymentMethodId = (state: RootState) => selectSelectedPaymentMethod(state)?.id;
export const getDisabledPaymentMethods = (state: RootState) => state.paymentMethods.disabledPaymentMethods;
const noCodes: string[] = [];
export const selectDisabledMethods = (state: RootState) => getDisabledPaymentMethods(state) ?? noCodes;

/** Of the payment or registration that is going on; empty when there is none. */
export const getTransactionId = (state: RootState) => state.paymentMethods.transactionId;
export const selectCompleteAddRequestStatus = (state: RootState) =>
  state.paymentMethods.completeAddTransactionRequest.status;
export const selectCompleteAddRequestError = (state: RootState) =>
  state.paymentMethods.completeAddTransactionRequest.error;

/** The build knows only the card terminal; the other services come with the server's settings. */
type Services = Record<string, Record<string, unknown> | undefined>;
const selectServices = (state: RootState): Services => getAppConfiguration(state).paymentMethods ?? {};
const isOn = (service: string, key: string) => (state: RootState) =>
  selectServices(state)[service]?.[key] === true;

export const selectIfNetsEnabled = isOn('nets', 'enableNets');
export const selectIfAfterPayEnabled = isOn('afterPay', 'enableAfterPay');
export const selectIfEuroLoanEnabled = isOn('euroLoan', 'enableEuroLoan');
export const selectIfMobilePayEnabled = isOn('mobilePay', 'enableMobilePay');
export const selectIfSiirtoEnabled = isOn('siirto', 'enableSiirto');
export const selectIfVerifonEnabled = isOn('verifone', 'enableVerifone');
export const selectIfVippsEnabled = isOn('vipps', 'enableVipps');
export const selectAfterPayTermsUrl = (state: RootState) => selectServices(state).afterPay?.termsUrl;

/** Method code → offered here. Codes that aren't in it, as those of cards, always are. */
export const selectEnabledPaymentMethods = createSelector(
  [
    selectIfAfterPayEnabled,
    selectIfEuroLoanEnabled,
    selectIfMobilePayEnabled,
    selectIfSiirtoEnabled,
    selectIfVerifonEnabled,
    selectIfVippsEnabled,
  ],
  (afterPay, euroLoan, mobilePay, siirto, verifone, vipps): Record<string, boolean | undefined> => ({
    [PAYMENT_METHODS.afterpay]: afterPay,
    [PAYMENT_METHODS.euroloan]: euroLoan,
    [PAYMENT_METHODS.mobilepay]: mobilePay,
    [PAYMENT_METHODS.nordeasiirto]: siirto,
    [PAYMENT_METHODS.verifone]: verifone,
    [PAYMENT_METHODS.vipps]: vipps,
  }),
);
export const selectPaymentMethods = createSelector(
  [getPaymentMethods, selectEnabledPaymentMethods],
  (methods, enabled) => methods.filter(({ methodCode }) => enabled[methodCode] !== false),
);

export const selectAfterPayResponse = (state: RootState) => state.paymentMethods.afterpayRequest.data;
export const selectAfterPayStatus = (state: RootState) => state.paymentMethods.afterpayRequest.status;
export const selectAfterPayError = (state: RootState) => state.paymentMethods.afterpayRequest.error;

type Reservation = {
  redirectView?: string;
  submittedPaymentReservation?: { purchasePending?: boolean };
} | null;
export const selectReservation = (state: RootState) => state.paymentMethods.reservation;
export const selectReservationData = (state: RootState) => selectReservation(state).data as Reservation;
export const selectReservationRedirectView = (state: RootState) => selectReservationData(state)?.redirectView;
export const selectReservationPendingStatus = (state: RootState) =>
  selectReservationData(state)?.submittedPaymentReservation?.purchasePending;
/** The return link that a payment in another app waits for. */
export const getUrlListen = (state: RootState) => state.paymentMethods.urlListen;
