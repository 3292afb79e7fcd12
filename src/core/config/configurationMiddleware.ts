import { setConfiguration } from '@/core/session/appActions';
import { actionTypes } from '@/core/state/actionTypes';
import type { AppMiddleware } from '@/core/state/middleware';
import { config } from './config';

/** Takes over the settings that the server sends with first-generation start data. */
export const createConfigurationMiddleware =
  (setDesignMode: (designMode: boolean) => void): AppMiddleware =>
  () =>
  next =>
  action => {
    const systemSettings =
      action.type === actionTypes.GET_START_DATA_SUCCESS && action.serverResponse?.systemSettings;
    if (systemSettings) {
      setDesignMode(systemSettings.designMode ?? false);
      Object.assign(config, systemSettings);
      next(setConfiguration({ ...config }));
    }
    return next(action);
  };
