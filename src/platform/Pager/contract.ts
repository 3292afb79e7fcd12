import type { ReactNode, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface PagerHandle {
  setPage(page: number, options?: { animated?: boolean }): void;
}

/** Pages side by side, each as large as the pager; all of them stay mounted. */
export interface PagerProps {
  children: ReactNode;
  initialPage?: number;
  style?: StyleProp<ViewStyle>;
  /** Whether the guest can swipe. Default: true. */
  swipeEnabled?: boolean;
  /** Where the pager stands while it moves: 1.5 is halfway between the second and the third page. */
  onPageScroll?(position: number): void;
  /** The pager has come to rest on another page, by a swipe or by `setPage`. */
  onPageSelected?(page: number): void;
  ref?: Ref<PagerHandle>;
}
