import { config } from '@/core/config/config';
import { plain } from '@/core/state/maps/plain';
import { answer } from '@/core/state/testStore';
import { submitOrder } from '@/features/cart/state/cartActions';
import { deviceFacts } from '@/platform/deviceFacts/deviceFacts';
import { de } from '@texts/de';
import { startupOverrides, thisBuild } from '../start/startupOverrides';
import { createAppStore } from './createAppStore';
import { middlewareList } from './middlewares';

jest.mock('@/platform/storage/storage', () => require('@/platform/storage/storage.fake'));

const seen: string[] = [];
middlewareList.push(() => next => action => {
  seen.push(action.type);
  return next(action);
});

beforeEach(() => {
  startupOverrides({ SERVER_URL: 'https://server.test/user' });
  global.fetch = (async () => ({ status: 200, json: async () => ({ id: 'o1' }) })) as never;
  seen.length = 0;
});

it('starts with the settings of the build, each generation with a copy of its own', () => {
  const { app, appSettingsReducer } = createAppStore().getState();
  expect(app.configuration).toEqual(config);
  expect(app.configuration).not.toBe(config);
  expect(plain(appSettingsReducer.get('configuration'))).toEqual(config);
});

it('has a new guest speak the build’s language where their own isn’t to be had', () => {
  jest.spyOn(deviceFacts, 'getPreferredLocales').mockReturnValue(['pl-PL']);
  startupOverrides(undefined, { ...thisBuild(), texts: { de } });
  expect(createAppStore().getState().user.profile.language).toBe('de');
});

it('takes an answer through the middlewares in their order', async () => {
  const store = createAppStore();
  const order = { productsInCart: [], seatLevels: [], seatRoute: [], restrictions: {} } as never;
  await store.dispatch(submitOrder(order));
  expect(seen.filter(type => type !== 'FILTER_SELECTED_CREDIT_CARD')).toEqual([
    'SUBMIT_ORDER_REQUEST',
    'CLEAR_CART_RESTRICTIONS',
    'CLEAR_CART',
    'SET_ORDER_INFO',
    'SET_DISCOUNT_ACCOUNT',
    'SUBMIT_ORDER_SUCCESS',
  ]);

  seen.length = 0;
  store.dispatch(answer({ type: 'GET_START_DATA', isRSAA: true }, { systemSettings: {} }));
  expect(seen).toEqual([
    'SET_APP_LANGUAGE',
    'UPLOAD_TEXTS_REQUEST',
    'app::SET_CONFIGURATION',
    'GET_START_DATA_SUCCESS',
  ]);
});
