import { listenToDemoServer } from './listenToDemoServer.web';

it('looks for no demo server in a build for guests', () => {
  jest.useFakeTimers();
  listenToDemoServer(jest.fn());
  expect(jest.getTimerCount()).toBe(0);
});
