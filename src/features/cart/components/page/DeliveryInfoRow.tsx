/*
 * Shows where the order goes, as a link that changes it. The delivery category picks the row: a
 * seat leads to the seat page, while pickup and virtual delivery share a row that opens a list of
 * shops in a window. That row dispatches `setPickupPointsList` when it mounts and when the cart's
 * products change, and a chosen shop goes back to the store through `setCartRestrictions`.
 */
import { useEffect, useState, type ReactNode } from 'react';
import { View } from 'react-native';
import { shallowEqual } from 'react-redux';
import { routeTo } from '@/core/navigation/routeTo';
import { useOpenPage } from '@/core/navigation/useOpenPage';
import { useAppDispatch, useAppSelector } from '@/core/state/hooks';
import { texts } from '@/core/texts/texts';
import { DELIVERY_TYPES } from '@/features/dataSource/rules/deliveryTypes';
import { selectFeatureToProducts } from '@/features/dataSource/state/featureSelectors';
import { getSeatRoute } from '@/features/seats/rules/getSeatRoute';
import { selectSubmittedRoute } from '@/features/seats/state/seatSelectors';
import { Text } from '@/ui/Text';
import { setCartRestrictions, setPickupPointsList } from '../../state/cartActions';
import {
  selectAvailableDeliveryShops,
  selectCartLines,
  selectCartRestrictions,
} from '../../state/cartSelectors';
import { stylize } from '../shoppingCartStyles';
import { CartLink } from './CartLink';
import { SelectListModal } from './SelectListModal';

/** The seat or the pickup point, as a link to choosing another. */
export function DeliveryInfoRow() {
  const { deliveryCategory } = useAppSelector(selectCartRestrictions);
  // Raised to upper case first, so 'seat' and 'SEAT' take the same branch. A missing category
  // matches none of them and draws nothing.
  switch (deliveryCategory?.toUpperCase()) {
    case DELIVERY_TYPES.SEAT:
      return <SeatRow />;
    case DELIVERY_TYPES.PICKUP:
      return <PickupRow label={texts.nouto} />;
    // Pickup and virtual delivery give the same component in the same place, so a change between
    // them keeps its state and swaps only the label.
    case DELIVERY_TYPES.VIRTUAL:
      return <PickupRow label={texts.virtualDelivery} />;
    default:
      return null;
  }
}

function SeatRow() {
  const open = useOpenPage();
  const seat = getSeatRoute(useAppSelector(selectSubmittedRoute));

  return <Row label={texts.toimitus} place={seat} onPress={() => open(routeTo('SeatSelectPage'))} />;
}

function PickupRow({ label }: { label: string }) {
  const dispatch = useAppDispatch();
  const { pickupPoint } = useAppSelector(selectCartRestrictions);
  // `map` makes a new array at each call, which by reference alone would draw the row again at
  // every store change and run the effect below again. With `shallowEqual` the old array is kept
  // while the ids are the same and in the same order: a second piece of 'a' leaves ['a', 'b']
  // untouched.
  const productIds = useAppSelector(state => selectCartLines(state).map(({ id }) => id), shallowEqual);
  const features = useAppSelector(selectFeatureToProducts);
  const shops = useAppSelector(selectAvailableDeliveryShops);
  const [listVisible, setListVisible] = useState(false);

  // Which shops sell the whole cart depends on its products, not on how many there are of each.
  useEffect(() => {
    // `productIds` is only a trigger: the action takes just `features`, but has to go out again
    // when the ids change.
    dispatch(setPickupPointsList(features));
  }, [dispatch, features, productIds]);

  return (
    <Row label={label} place={pickupPoint} onPress={() => setListVisible(true)}>
      <SelectListModal
        visible={listVisible}
        modalTitle={texts.selectDeliveryShop}
        values={shops}
        onSelect={shop => dispatch(setCartRestrictions(shop))}
        onClose={() => setListVisible(false)}
      />
    </Row>
  );
}

type RowProps = { label: string; place: string | null; onPress: () => void; children?: ReactNode };

/**
 * A null or empty `place` shows the prompt to choose. `children` is where the pickup row puts its
 * window; the seat row passes none.
 */
function Row({ label, place, onPress, children }: RowProps) {
  return (
    <View style={stylize('cartDeliveryTypeRow')}>
      <Text style={stylize('cartBottomBlockLabel')}>{label}:</Text>
      <CartLink
        text={place || texts.chooseText}
        style={stylize('cartDeliveryValueTouchable')}
        onPress={onPress}
      />
      {children}
    </View>
  );
}
