export const BT_STATE = {
  TURNING_ON: 'turning_on',
  TURNING_OFF: 'turning_off',
  ON: 'on',
  OFF: 'off',
} as const;

/** Why a start of the ranging fails. Every failure counts as the first. */
export const BT_INIT_ERRORS = {
  DONT_ALLOW_BT: { key: 4001, message: "User don't want to use BT" },
  NO_ACCESS_COARSE_LOCATION: { key: 4002, message: 'Device has no ACCESS_COARSE_LOCATION' },
} as const;

/** The empty text for a state that we don't know. */
export const knownBtState = (state: string) =>
  Object.values(BT_STATE).find(known => known === state.toLowerCase()) ?? '';

export const btIsSwitchingOn = (previous = '', next = '') =>
  knownBtState(previous) === BT_STATE.TURNING_ON && knownBtState(next) === BT_STATE.ON;

export const btIsSwitchingOff = (previous = '', next = '') =>
  knownBtState(previous) === BT_STATE.ON && knownBtState(next) === BT_STATE.TURNING_OFF;
