/*
 * Shows a loader while the seat map is being requested and a retry button otherwise, with a text
 * below that tells a failed request from a map that simply isn't there. A retry dispatches the
 * load, and the view then follows the store.
 */
import { View } from 'react-native';
import { PRODUCT_SOURCE_ENTITY } from '@/core/helpers/featureTypes';
import { useAppDispatch, useAppSelector } from '@/core/state/hooks';
import { texts } from '@/core/texts/texts';
import { getProductsSourceEntity } from '@/features/dataSource/state/productsSource';
import { iconsOf } from '@/theme/iconsOf';
import { RetryButton } from '@/ui/buttons/RetryButton';
import { Loader } from '@/ui/loaders/Loader';
import { Text } from '@/ui/Text';
import { loadSeatsData } from '../state/seatActions';
import { selectSeatDataLoading, selectSeatLoadingError } from '../state/seatSelectors';
import { stylize, stylizeConst } from './seatsPageStyles';

/** In place of the pickers, while there is no seat map. */
export function SeatMapEmptyView() {
  const dispatch = useAppDispatch();
  const loading = useAppSelector(selectSeatDataLoading);
  const failed = useAppSelector(selectSeatLoadingError);
  // The source may be missing, in which case a press does nothing. Its type is translated through
  // `PRODUCT_SOURCE_ENTITY`, as the request takes the kind of entity besides the id.
  const source = useAppSelector(getProductsSourceEntity);

  return (
    <View style={stylize('noSeatsErrorWrapper')}>
      <View style={stylize('noSeatsIcon')}>
        {loading ? (
          <Loader size="large" />
        ) : (
          <RetryButton
            aria-label={texts.tryAgainButton}
            {...iconsOf(stylizeConst)('SEATS_PAGE_ERROR')}
            onPress={() => source && dispatch(loadSeatsData(source.id, PRODUCT_SOURCE_ENTITY[source.type]))}
          />
        )}
      </View>
      <Text style={stylize('noSeatsErrorText')}>
        {failed ? texts.loadSeatDataError : texts.noSeatDataAvailable}
      </Text>
    </View>
  );
}
