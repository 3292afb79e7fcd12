import { lazy, type ComponentType } from 'react';
import { reportError } from './reportError';

const PAUSE = 2000;

/**
 * A component whose code is loaded when it is first drawn. In a browser that takes the network: while there is
 * none, the place stays empty, and one failure doesn't take the whole app down.
 */
// eslint-disable-next-line @typescript-eslint/no-explicit-any -- each component has its own properties
export const lazyComponent = <Component extends ComponentType<any>>(load: () => Promise<Component>) =>
  lazy(async () => {
    for (;;) {
      try {
        return { default: await load() };
      } catch (error) {
        reportError('Part of the app', error);
        await new Promise(resolve => setTimeout(resolve, PAUSE));
      }
    }
  });
