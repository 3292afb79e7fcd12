/** The store knows no state until the first report, and that report is no change. */
type KnownState = string | null | undefined;

export const appIsActive = (state: KnownState) => state === 'active';

export const appIsInactive = (state: KnownState) => state === 'background' || state === 'inactive';

export const appBecomesActive = (previous: KnownState, next: KnownState) =>
  appIsInactive(previous) && appIsActive(next);

export const appBecomesInactive = (previous: KnownState, next: KnownState) =>
  appIsActive(previous) && appIsInactive(next);
