import { runSaga } from 'redux-saga';
import type { StartData } from '@/api/records';
import type { RootState } from '@/core/state/RootState';
import { deviceFacts } from '@/platform/deviceFacts/deviceFacts';
import { defineInitialLanguage } from './initialLanguage';
import { onGetStartDataSuccess, onSetUserLanguageSuccess } from './languageWatcher';

const onDevice = (locale: string) => jest.spyOn(deviceFacts, 'getPreferredLocales').mockReturnValue([locale]);

it('starts in the phone’s language, else in the default one', () => {
  onDevice('fi-FI');
  expect(defineInitialLanguage('de', ['fi', 'en'])).toBe('fi');
  onDevice('sv-FI');
  expect(defineInitialLanguage('fi', ['fi', 'en'])).toBe('fi');
  expect(() => defineInitialLanguage('de', ['fi', 'en'])).toThrow(
    'Default language "de" does not exist in "languages" array in app config file.',
  );
});

const offered = { localization: { languages: ['fi', 'en'], defaultLanguage: 'fi' } };

it.each([
  ['keeps a language that the app offers', 'en', 'sv-SE', offered, null],
  ['replaces another one by the phone’s', 'sv', 'en-GB', offered, 'en'],
  ['replaces a missing one by the default', undefined, 'sv-SE', offered, 'fi'],
  ['knows English when nothing is configured', 'fi', 'fi-FI', {}, 'en'],
])('after the start data: %s', async (_, language, locale, configuration, saved) => {
  onDevice(locale);
  const dispatch = jest.fn();
  const getState = () => ({ app: { configuration } }) as unknown as RootState;
  const response = { user: { id: 'u1', language } } as StartData;

  await runSaga({ dispatch, getState }, onGetStartDataSuccess, {
    type: 'app::GET_START_DATA_SUCCESS',
    response,
  }).toPromise();

  expect(dispatch.mock.calls).toEqual(
    saved
      ? [
          [
            {
              type: 'user::SET_USER_LANGUAGE',
              payload: { id: 'u1', language: saved },
              meta: { onSuccess: onSetUserLanguageSuccess },
            },
          ],
        ]
      : [],
  );
});
