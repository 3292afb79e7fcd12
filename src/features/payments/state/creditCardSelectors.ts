import { isLoading, statusOfFlags } from '@/core/state/outcomes/requestStatus';
import type { RootState } from '@/core/state/RootState';
import type { CardRequest } from './creditCardReducer';

const statusOf = ({ request, success, failure }: CardRequest) => statusOfFlags(request, success, failure);

/** The card that the guest renames. */
export const selectCardSettings = (state: RootState) => state.creditCardReducer.get('cardSettings');
export const selectSaveCardStatus = (state: RootState) =>
  statusOf(state.creditCardReducer.get('saveCardSettings'));
export const selectRemoveCardStatus = (state: RootState) =>
  statusOf(state.creditCardReducer.get('removeCreditCard'));
/** A card is being renamed or removed. */
export const selectIsCardChanging = (state: RootState) =>
  isLoading(selectSaveCardStatus(state)) || isLoading(selectRemoveCardStatus(state));
export const selectVerifoneWebViewParamsRequest = (state: RootState) =>
  state.creditCardReducer.get('verifonePayment').verifoneWebViewParamsRequest;
export const selectCardIoOpened = (state: RootState) => state.creditCardReducer.get('cardIoOpened');
export const selectStripeInstance = (state: RootState) =>
  state.creditCardReducer.get('stripePayment').stripeInstance;
