import { createSelector } from 'reselect';
import type { DiscountAccount } from '@/api/records';
import { constants } from '@/core/helpers/constants';
import { isLoading } from '@/core/state/outcomes/requestStatus';
import type { RootState } from '@/core/state/RootState';

const noAccount: DiscountAccount[] = [];

export const selectUserProfile = (state: RootState) => state.user.profile;
/** Every request of the newer kind names it. */
export const selectUserLanguage = (state: RootState) => selectUserProfile(state).language;
export const selectCurrentTermsVersion = (state: RootState) => selectUserProfile(state).currentTermsVersion;
export const selectEmailVerified = (state: RootState) => selectUserProfile(state).emailVerifiedByUser;

export const getUserId = (state: RootState) => selectUserProfile(state).id || '';
export const getUserSignedIn = (state: RootState) => selectUserProfile(state).signedIn || false;
export const getUserEmail = (state: RootState) => selectUserProfile(state).email || '';
export const getUserPhoneNumber = (state: RootState) => selectUserProfile(state).phone || '';
export const getUserFirstName = (state: RootState) => selectUserProfile(state).firstName || '';
export const getUserLastName = (state: RootState) => selectUserProfile(state).lastName || '';
export const getUserFullName = (state: RootState) =>
  `${getUserFirstName(state)} ${getUserLastName(state)}`.trim();
export const selectIfFilledProfileInformation = (state: RootState) =>
  [getUserFirstName, getUserLastName, getUserPhoneNumber, getUserEmail].every(read => read(state) !== '');

/** The balances that pay a part of each purchase, one for each currency. */
export const getUserDiscountAccount = (state: RootState) =>
  selectUserProfile(state).discountAccount ?? noAccount;
export const getActualDiscountAccountBalance = (state: RootState) =>
  getUserDiscountAccount(state).find(({ currencyCode }) => currencyCode === constants.currencyCode)
    ?.balance || 0;
export const getMembershipDiscountPercent = (state: RootState) =>
  selectUserProfile(state).membership?.discountPercent || 0;

export const selectUserConsents = createSelector(
  selectUserProfile,
  ({ allowMarketing, allowMarketingByEmail, allowMarketingBySMS }) => ({
    allowMarketing,
    allowMarketingByEmail,
    allowMarketingBySMS,
  }),
);
export const selectUserConsentsStatus = (state: RootState) => state.user.consentsRequest.status;

export const selectStudentVerified = (state: RootState) => selectUserProfile(state).studentStatus?.student;
export const selectIfStudentStatusExpired = (state: RootState) =>
  getUserSignedIn(state) && selectUserProfile(state).studentStatus?.studentStatusExpired === true;
export const selectPivoConsent = (state: RootState) => state.user.pivoConsent;
export const selectPivoRequest = (state: RootState) => state.user.pivoRequest;

export const selectLanguageRequest = (state: RootState) => state.user.languageRequest;
export const selectIsProfileSaving = (state: RootState) => isLoading(state.user.saveProfileRequest.status);
export const selectSendUserFeedbackLoading = (state: RootState) =>
  isLoading(state.user.userFeedbackRequest.status);
export const selectTermsAcceptedRequest = (state: RootState) => state.user.termsAcceptedRequest;
