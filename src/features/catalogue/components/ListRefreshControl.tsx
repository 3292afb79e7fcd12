import type { RootState } from '@/core/state/RootState';
import { useAppSelector } from '@/core/state/hooks';
import { RefreshControl } from '@/platform/RefreshControl/RefreshControl';
import { stylizeConst } from './eventsPageStyles';

type ListRefreshControlProps = {
  selectLoading: (state: RootState) => boolean;
  onRefresh: () => void;
  /** Of the disc, from the list's upper edge. */
  offset: number;
};

/** It reads for itself whether the list loads: each further page would draw the whole list twice more. */
export function ListRefreshControl({ selectLoading, offset, ...rest }: ListRefreshControlProps) {
  return (
    <RefreshControl
      refreshing={useAppSelector(selectLoading)}
      progressViewOffset={offset}
      tintColor={stylizeConst('COLOR_REFRESH_TINT')}
      colors={[stylizeConst<string>('COLOR_REFRESH_COLORS') ?? '']}
      progressBackgroundColor={stylizeConst('COLOR_REFRESH_BACKGROUND')}
      {...rest}
    />
  );
}
