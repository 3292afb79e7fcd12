/*
 * Hands family and file to expo-font, and gives back its promise.
 */
import { loadAsync } from 'expo-font';
import type { LoadFace } from './contract';

export const loadFace: LoadFace = (family, file) => loadAsync(family, file);
