export const BT_STATE = {
  TURNING_ON: 'turning_on',
  TURNING_OFF: 'turning_off',
  ON: 'on',
  OFF: 'off',
} as const;

/** The empty text for a state that we don't know. */
export const knownBtState = (state: string) =>
  Object.values(BT_STATE).find(known => known === state.toLowerCase()) ?? '';

export const btIsSwitchingOn = (previous = '', next = '') =>
  knownBtState(previous) === BT_STATE.TURNING_ON && knownBtState(next) === BT_STATE.ON;

export const btIsSwitchingOff = (previous = '', next = '') =>
  knownBtState(previous) === BT_STATE.ON && knownBtState(next) === BT_STATE.TURNING_OFF;
