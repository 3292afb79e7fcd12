import { createElement, lazy, useState, type ComponentPropsWithRef, type ComponentType } from 'react';
import { untilLoaded } from './untilLoaded';

/**
 * A component whose code is loaded when it is first drawn, or before that by `preload`: then it is there at once.
 * In a browser loading takes the network: while there is none, the place stays empty, and one failure doesn't take
 * the whole app down.
 */
// eslint-disable-next-line @typescript-eslint/no-explicit-any -- each component has its own properties
export function lazyComponent<Component extends ComponentType<any>>(load: () => Promise<Component>) {
  let loaded: Component | undefined;
  let loading: Promise<Component> | undefined;
  const preload = () => (loading ??= untilLoaded(load).then(component => (loaded = component)));
  const Waiting = lazy(async () => ({ default: await preload() }));

  function Lazy(props: ComponentPropsWithRef<Component>) {
    const [drawn] = useState({ component: loaded ?? Waiting });
    return createElement(drawn.component, props);
  }
  return Object.assign(Lazy, { preload });
}
