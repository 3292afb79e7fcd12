import { Platform } from 'react-native';
import { signInProviders } from '@/platform/signInProviders/signInProviders';

export const FacebookAuth = {
  READ_PERMISSIONS: ['public_profile', 'email'],
  GRAPH_REQUEST_URL: '/me',
  GRAPH_REQUEST_PARAMS: { fields: 'email' },
  GRAPH_REQUEST_NO_EMAIL_ERROR: 'No email exists',
  CANCELLED_BY_USER_ERROR: 'Cancelled by user',

  /** Gives the access token of an account that has an e-mail address. */
  async signIn() {
    const { facebook } = signInProviders;
    if (await facebook.getCurrentAccessToken()) facebook.logOut();
    if (Platform.OS === 'android') facebook.setLoginBehavior('web_only');
    const { isCancelled } = await facebook.logInWithPermissions(FacebookAuth.READ_PERMISSIONS);
    if (isCancelled) throw FacebookAuth.CANCELLED_BY_USER_ERROR;
    await FacebookAuth._checkEmailOnExist();
    return facebook.getCurrentAccessToken();
  },

  async _checkEmailOnExist() {
    const { GRAPH_REQUEST_URL, GRAPH_REQUEST_PARAMS } = FacebookAuth;
    const { facebook } = signInProviders;
    const { error, email } = await facebook.graphRequest(GRAPH_REQUEST_URL, GRAPH_REQUEST_PARAMS.fields);
    if (error || !email) throw FacebookAuth.GRAPH_REQUEST_NO_EMAIL_ERROR;
    return email;
  },
};
