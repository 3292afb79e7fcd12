import { backHandlers } from './backHandlers';
import type { BackButton } from './contract';

const handlers = backHandlers();

export const backButton: BackButton = { onPress: handlers.add };

/** Presses it; false when nobody has dealt with the press and the phone would close the app. */
export const pressBack = handlers.press;
