import { actionTypes } from '@/core/state/actionTypes';
import { createType } from '@/core/state/createType';
import type { AppMiddleware } from '@/core/state/middleware';
import { config } from './config';

/** Takes over the settings that the server sends with first-generation start data. */
export const createConfigurationMiddleware =
  (setDesignMode: (designMode: boolean) => void): AppMiddleware =>
  () =>
  next =>
  action => {
    const systemSettings = action.serverResponse?.systemSettings;
    if (action.type === actionTypes.GET_START_DATA_SUCCESS && systemSettings) {
      setDesignMode(systemSettings.designMode);
      Object.assign(config, systemSettings);
      next({ type: createType('SET_CONFIGURATION', 'app'), config: { ...config } });
    }
    return next(action);
  };
