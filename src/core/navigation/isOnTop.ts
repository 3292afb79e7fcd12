import type { ScreenProps } from './Navigator';

/** Pages stay mounted below others: only the one that the guest sees answers what the store tells all of them. */
export const isOnTop = ({ navigator, route }: Pick<ScreenProps, 'navigator' | 'route'>) =>
  navigator.getCurrentRoutes().at(-1) === route;
