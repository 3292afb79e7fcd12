/*
 * Opens the phone's share sheet and reports any action but a dismissal as 'shared'.
 */
import { Share as Native } from 'react-native';
import type { Share } from './contract';

export const share: Share = async (content, options) => {
  const { action } = await Native.share(content, options);
  return action === Native.dismissedAction ? 'dismissed' : 'shared';
};
