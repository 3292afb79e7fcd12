import { fakeAppState } from '../appState/appState.fake';
import { listenToDemoServer } from './listenToDemoServer';
import { pushService } from './pushService';
import { pushService as fake } from './pushService.fake';

jest.mock('../appState/appState', () => require('../appState/appState.fake'));
jest.mock('./listenToDemoServer', () => ({ listenToDemoServer: jest.fn() }));

it('hands a message to the library, and while the app is in front to the messaging service', async () => {
  const onNotification = jest.fn();
  const onMessage = jest.fn();
  pushService.configure({ onNotification });
  const stop = pushService.onMessage(onMessage);
  expect(listenToDemoServer).toHaveBeenCalledTimes(1);

  const [receive] = jest.mocked(listenToDemoServer).mock.lastCall!;
  const payload = { type: 'updatecoupons', pnId: 'n1' };
  receive(payload);
  fakeAppState.set('background');
  receive(payload);
  fakeAppState.set('active');
  stop();
  receive(payload);
  expect(onNotification).toHaveBeenCalledTimes(3);
  expect(onNotification).toHaveBeenCalledWith(
    expect.objectContaining({ id: 'n1', data: { tavlero: payload } }),
  );
  expect(onMessage.mock.calls).toEqual([
    [
      {
        data: { tavlero: JSON.stringify(payload), silentInForeground: 'false', silentInBackground: 'false' },
      },
    ],
  ]);
});

it.each([
  ['stand-in', pushService],
  ['fake', fake],
])('the %s gives an installation one token', async (_, service) => {
  const onRegister = jest.fn();
  service.configure({ onRegister });
  const token = await service.getToken();
  expect(await service.getToken()).toBe(token);
  expect(onRegister.mock.calls).toEqual([[token]]);
});
