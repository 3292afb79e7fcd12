import { Map, type MapOf } from 'immutable';
import type { FirstGenerationSlice } from '@/core/state/slice';

export type SignUpFields = {
  emailVerifying: boolean;
  emailVerifyingError: unknown;
  emailSent: unknown;
  emailReSent: boolean;
  emailText: string;
  emailTextValid: boolean;
  logInResponse: Map<string, unknown>;
  verifyingPnFound: boolean;
  verifyPnSearchTime: number | null;
  termsAccepted: boolean;
};

declare module '@/core/state/RootState' {
  interface RootState {
    signUpReducer: MapOf<SignUpFields>;
  }
}

export const signUpReducer: FirstGenerationSlice<SignUpFields> = {
  initial: () =>
    Map<SignUpFields>({
      emailVerifying: false,
      emailVerifyingError: false,
      emailSent: null,
      emailReSent: false,
      emailText: '',
      emailTextValid: false,
      logInResponse: Map(),
      verifyingPnFound: false,
      verifyPnSearchTime: null,
      termsAccepted: false,
    }),
  handlers: {},
};
