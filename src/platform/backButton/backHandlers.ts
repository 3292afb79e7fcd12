/** Handlers of which the last one is asked first, until one has dealt with the press. */
export function backHandlers() {
  const handlers: (() => boolean)[] = [];
  return {
    add(handler: () => boolean) {
      // Wrapped, so that the same function may come twice and each removal takes its own.
      const own = () => handler();
      handlers.push(own);
      return () => {
        const place = handlers.indexOf(own);
        if (place >= 0) handlers.splice(place, 1);
      };
    },
    press: () => [...handlers].reverse().some(handler => handler()),
  };
}
