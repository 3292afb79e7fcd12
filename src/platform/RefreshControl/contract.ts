import type { RefreshControlProps as NativeProps } from 'react-native';

/**
 * Pull to refresh: hand it to a list or a scroll view as `refreshControl` (a list's own `onRefresh` does
 * nothing in a browser). A mouse pulls by turning its wheel back.
 */
export type RefreshControlProps = Pick<
  NativeProps,
  | 'refreshing'
  | 'onRefresh'
  | 'enabled'
  | 'tintColor'
  | 'colors'
  | 'progressBackgroundColor'
  | 'progressViewOffset'
>;
