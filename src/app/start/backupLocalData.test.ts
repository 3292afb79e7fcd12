import AsyncStorage from '@react-native-async-storage/async-storage';
import { asyncStorage } from '@/core/helpers/storage/asyncStorage';
import { types } from '@/core/session/appActions';
import { storage } from '@/platform/storage/storage';
import { backupLocalData } from './startUpWorkers';

it('keeps the server’s settings for a start without a connection, but not their secret in the clear', async () => {
  const response = {
    user: { id: 'aino', email: null },
    systemSettings: { secret: 'shared-with-the-server' },
  };
  await backupLocalData({ type: types.GET_START_DATA.SUCCESS, response });

  const held = await AsyncStorage.multiGet(await AsyncStorage.getAllKeys());
  expect(JSON.stringify(held)).not.toContain('shared-with-the-server');
  expect(await storage.getItem(asyncStorage.CONFIGURATION)).toContain('shared-with-the-server');
});
