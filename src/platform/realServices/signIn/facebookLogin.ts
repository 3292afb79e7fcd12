/*
 * Adapts the Facebook SDK to the app's login contract, cutting tokens down to their text and
 * turning a Graph request into one promise. That promise fulfils with an email or with an error,
 * so a caller has to look at the answer instead of catching.
 */
import { AccessToken, GraphRequest, GraphRequestManager, LoginManager } from 'react-native-fbsdk-next';
import type { FacebookLoginService } from '../../signInProviders/contract';

export const facebookLogin: FacebookLoginService = {
  async getCurrentAccessToken() {
    const token = await AccessToken.getCurrentAccessToken();
    return token && { accessToken: token.accessToken };
  },
  logOut: () => LoginManager.logOut(),
  setLoginBehavior: behavior => LoginManager.setLoginBehavior(behavior),
  logInWithPermissions: permissions => LoginManager.logInWithPermissions([...permissions], 'enabled'),
  graphRequest: (path, fields) =>
    new Promise(answer => {
      const request = new GraphRequest(
        path,
        { parameters: { fields: { string: fields } } },
        (error, result) =>
          answer(error ? { error } : { email: typeof result?.email === 'string' ? result.email : undefined }),
      );
      // A promise settles once, so the batch callback changes nothing when the request's own
      // callback has answered before it.
      new GraphRequestManager()
        .addRequest(request)
        // Comes last, and alone when the whole batch has failed.
        .addBatchCallback(error => answer({ error: error ?? 'Facebook gave no answer' }))
        .start();
    }),
};
