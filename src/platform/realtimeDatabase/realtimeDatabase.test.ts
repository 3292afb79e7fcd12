import AsyncStorage from '@react-native-async-storage/async-storage';
import { storage } from '../storage/storage';
import type { DatabaseValue } from './contract';
import { realtimeDatabase } from './realtimeDatabase';

beforeEach(() => AsyncStorage.clear());

it('tells listeners at once and of each change at, above and below their node', async () => {
  const heard: DatabaseValue[] = [];
  const stop = realtimeDatabase.listen('/user/7/theme', value => heard.push(value));
  await realtimeDatabase.read('/');
  expect(heard).toEqual([null]);

  await realtimeDatabase.write('/user/7/theme/_version', 'v1');
  await realtimeDatabase.write('/user/7/cart/match', { products: [{ id: 'a' }] });
  await realtimeDatabase.write('/user/7', null);
  stop();
  await realtimeDatabase.write('/user/7/theme', 'unheard');
  expect(heard).toEqual([null, { _version: 'v1' }, null]);
});

it('keeps no empty values, and loses none of several writes at once', async () => {
  await Promise.all([
    realtimeDatabase.write('cart/a', { products: [], promoCode: null, restrictions: {}, summary: 0 }),
    realtimeDatabase.write('cart/b', { summary: 2 }),
  ]);
  expect(await realtimeDatabase.read('cart')).toEqual({ a: { summary: 0 }, b: { summary: 2 } });
  expect(await realtimeDatabase.read('cart/toString')).toBeNull();
});

it('outlives a sign-out, which empties the store', async () => {
  await realtimeDatabase.write('cart/a', 1);
  await storage.setItem('profile', '{}');
  await storage.multiRemove(await storage.getAllKeys());
  expect(await realtimeDatabase.read('cart/a')).toBe(1);
});

it('leaves nothing of a guest readable on the device', async () => {
  await realtimeDatabase.write('user/aino-1/cart/match', { seat: 'Row 12', card: '**** 4242' });
  const held = await AsyncStorage.multiGet(await AsyncStorage.getAllKeys());
  expect(held).toHaveLength(1);
  expect(JSON.stringify(held)).not.toMatch(/aino-1|Row 12|4242/);
});
