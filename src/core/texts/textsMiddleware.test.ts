import { Map } from 'immutable';
import { config } from '@/core/config/config';
import type { Send } from '@/core/requests/apiCallMiddleware';
import type { RootState } from '@/core/state/RootState';
import { setLanguage, texts } from './texts';
import { textsMiddleware } from './textsMiddleware';

const startData = { user: { language: 'en' }, systemSettings: { languagesStack: ['fi', 'en'] } };

function run(action: { type: string; serverResponse?: unknown }) {
  const dispatch = jest.fn();
  const next = jest.fn();
  const state = {
    appSettingsReducer: Map({ language: 'fi' }),
    mainReducer: Map({ appStartData: startData }),
  } as unknown as RootState;
  const pass = textsMiddleware({ getState: () => state, dispatch })(next) as Send;
  pass(action);
  expect(next).toHaveBeenCalledWith(action);
  return dispatch.mock.calls.map(([sent]) => sent);
}

beforeEach(() => {
  Object.assign(config, { languagesStack: ['fi'], apiUrl: 'http://server/user' });
  texts.setContent({ fi: { ok: 'Kyllä' }, en: { ok: 'Yes' } });
  setLanguage('fi');
});

it('takes the guest’s language from the start data and asks for the server’s texts', () => {
  expect(run({ type: 'GET_START_DATA_SUCCESS', serverResponse: startData })).toEqual([
    { type: 'SET_APP_LANGUAGE', language: 'en' },
    { type: 'UPLOAD_TEXTS', url: 'http://server/user/texts', isRSAA: true },
  ]);
  expect(texts.ok).toBe('Yes');
});

it('stays with the app’s language when the guest has none', () => {
  const [language] = run({ type: 'GET_START_DATA_SUCCESS', serverResponse: {} });
  expect(language).toEqual({ type: 'SET_APP_LANGUAGE', language: 'fi' });
  expect(texts._props).toEqual({ fi: { ok: 'Kyllä' } });
});

it('lays the server’s texts over the built-in ones', () => {
  run({ type: 'UPLOAD_TEXTS_SUCCESS', serverResponse: { en: { cancel: 'Never mind' } } });
  expect(texts._props.en).toEqual({ ok: 'Yes', cancel: 'Never mind' });
  expect(texts.cancel).toBe('Never mind');
});

it('ignores the start data of the newer generation', () => {
  expect(run({ type: 'app::GET_START_DATA_SUCCESS' })).toEqual([]);
});
