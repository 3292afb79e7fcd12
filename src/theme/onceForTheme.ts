import { ThemeManager, type ThemeSetup } from './ThemeManager';

/** Makes a value on first use and keeps it until other theme tables are handed in. */
export function onceForTheme<T>(make: () => T): () => T {
  let made: { setup: ThemeSetup; value: T } | undefined;
  return () => {
    const { setup } = ThemeManager;
    if (made?.setup !== setup) made = { setup, value: make() };
    return made.value;
  };
}
