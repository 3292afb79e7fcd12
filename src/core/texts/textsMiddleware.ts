import type { StartData } from '@/api/records';
import { path, serverUrl } from '@/core/requests/path';
import type { Requested } from '@/core/state/Actions';
import { actionTypes } from '@/core/state/actionTypes';
import { fieldsOf } from '@/core/state/maps/fieldsOf';
import type { AppMiddleware } from '@/core/state/middleware';
import { overrideTranslations } from './overrideTranslations';
import { texts, type TextContent } from './texts';

const selectAppLanguage = fieldsOf('appSettingsReducer')('language');
const selectStartData = fieldsOf('mainReducer')('appStartData');

/** Asks for the server's own texts. */
export const uploadTexts = () => ({
  type: actionTypes.UPLOAD_TEXTS,
  url: serverUrl(path`/texts`),
  isRSAA: true,
});

declare module '@/core/state/Actions' {
  interface Actions extends Requested<typeof uploadTexts, TextContent> {}
}

/**
 * Lays the server's own texts over the built-in ones and takes the guest's language. It follows the
 * first-generation start data, which the app doesn't request at present.
 */
export const textsMiddleware: AppMiddleware = store => next => action => {
  if (action.type === actionTypes.GET_START_DATA_SUCCESS && action.serverResponse) {
    const reply = action.serverResponse;
    const appLanguage = selectAppLanguage(store.getState());
    const language = reply.user?.language || appLanguage;
    overrideTranslations(texts._props, texts._props, reply.systemSettings?.languagesStack);
    texts.setLanguage(language);
    store.dispatch({ type: actionTypes.SET_APP_LANGUAGE, language });
    store.dispatch(uploadTexts());
  }

  if (action.type === actionTypes.UPLOAD_TEXTS_SUCCESS && action.serverResponse) {
    const startData = selectStartData(store.getState()) as StartData | null;
    overrideTranslations(action.serverResponse, texts._props, startData?.systemSettings?.languagesStack);
    texts.setLanguage(startData?.user?.language);
  }

  return next(action);
};
