/*
 * Uses React Native's own image cache; where `queryCache` is missing, nothing counts as cached.
 */
import { Image } from 'react-native';
import type { ImagePreload } from './contract';

export const imagePreload: ImagePreload = {
  queryCache: async urls => Object.keys((await Image.queryCache?.([...urls])) ?? {}),
  async prefetch(url) {
    await Image.prefetch(url);
  },
};
