/*
 * Takes the app's random UUIDs from expo-crypto.
 */
import * as Crypto from 'expo-crypto';
import type { RandomUUID } from './contract';

export const randomUUID: RandomUUID = () => Crypto.randomUUID();
