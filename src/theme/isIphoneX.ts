import { Platform } from 'react-native';
import { constants } from '@/core/helpers/constants';

const { iphoneXHeight, iphoneXSHeight, iphoneXRHeight, iphoneXMaxHeight } = constants;
const heights: number[] = [iphoneXHeight, iphoneXSHeight, iphoneXRHeight, iphoneXMaxHeight];

/** Whether a window of this height is that of an iPhone with a notch. */
export const isIphoneX = (windowHeight: number) =>
  Platform.OS === 'ios' && !Platform.isPad && heights.includes(windowHeight);
