/*
 * Draws a large grey spinner; a caller's props win over both defaults.
 */
import type { ActivityIndicatorProps } from 'react-native';
import { Spinner } from '../loaders/Spinner';

export function KitLoader(props: ActivityIndicatorProps) {
  return <Spinner color="#ccc" size="large" {...props} />;
}
