/*
 * Never calls the listener; the function it gives back does nothing.
 */
import type { OnStoredElsewhere } from './contract';

export const onStoredElsewhere: OnStoredElsewhere = () => () => {};
