import type { ReactNode } from 'react';
import type { ColorValue } from 'react-native';
import type { StackEntry } from '../routeStack';

export type PageCardsProps = {
  /** Bottom first. All stay mounted; the last one is seen. */
  pages: StackEntry[];
  /** Whether the newest change is shown as a transition. */
  animated: boolean;
  /** Behind every page. */
  background?: ColorValue;
  renderPage: (page: StackEntry) => ReactNode;
  /** The page on top has come to rest. */
  onSettled: () => void;
};
