/*
 * Counts pending timers: `listenToDemoServer` starts its interval only once the address has
 * passed, so 1 means that it looks. The second host merely begins with `localhost`.
 */
import { appFacts } from '../appFacts';
import { listenToDemoServer } from './listenToDemoServer.web';

it.each([
  ['https://api.example.test/user', 0],
  ['http://localhost.example.test/user', 0],
  ['http://localhost:8080/user', 1],
])('a build for guests whose server is %s looks for %i demo servers', (address, looks) => {
  jest.useFakeTimers().clearAllTimers();
  jest.spyOn(appFacts, 'apiUrl').mockReturnValue(address);
  listenToDemoServer(jest.fn());
  expect(jest.getTimerCount()).toBe(looks);
});
