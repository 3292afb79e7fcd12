import { RefreshControl as Native } from 'react-native';
import type { RefreshControlProps } from './contract';

/** Scroll views hand more properties to the control than its caller does. */
export const RefreshControl = (props: RefreshControlProps) => <Native {...props} />;
