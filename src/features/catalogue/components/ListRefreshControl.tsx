import { useAppSelector } from '@/core/state/hooks';
import type { RootState } from '@/core/state/RootState';
import { RefreshControl } from '@/platform/RefreshControl/RefreshControl';
import { refreshColorsOf } from '@/theme/refreshColorsOf';
import { stylizeConst } from './eventsPageStyles';

type ListRefreshControlProps = {
  selectLoading: (state: RootState) => boolean;
  onRefresh: () => void;
  /** Of the disc, from the list's upper edge. */
  offset: number;
};

/** The control reads for itself whether the list loads: each further page would draw the whole list twice more. */
export function ListRefreshControl({ selectLoading, offset, ...rest }: ListRefreshControlProps) {
  return (
    <RefreshControl
      refreshing={useAppSelector(selectLoading)}
      progressViewOffset={offset}
      {...refreshColorsOf(stylizeConst)}
      {...rest}
    />
  );
}
