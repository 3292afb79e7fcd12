import type { RefreshControlProps as NativeProps } from 'react-native';

/**
 * Pull to refresh: hand it to a list or a scroll view as `refreshControl` (a list's own `onRefresh` does
 * nothing in a browser). With a mouse there is a button for it.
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
