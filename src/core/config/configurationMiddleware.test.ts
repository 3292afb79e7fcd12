import type { Send } from '@/core/requests/apiCallMiddleware';
import { config } from './config';
import { createConfigurationMiddleware } from './configurationMiddleware';

it('takes over the settings that come with first-generation start data', () => {
  const setDesignMode = jest.fn();
  const next = jest.fn();
  const pass = createConfigurationMiddleware(setDesignMode)({} as never)(next) as Send;
  const success = {
    type: 'GET_START_DATA_SUCCESS',
    serverResponse: { systemSettings: { designMode: true } },
  };

  pass({ ...success, type: 'app::GET_START_DATA_SUCCESS' });
  expect(setDesignMode).not.toHaveBeenCalled();

  pass(success);
  expect(setDesignMode).toHaveBeenCalledWith(true);
  expect(config.designMode).toBe(true);
  expect(next.mock.calls.slice(1)).toEqual([
    [{ type: 'app::SET_CONFIGURATION', config: { designMode: true } }],
    [success],
  ]);
});
