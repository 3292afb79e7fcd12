/*
 * Shows the delivery time and opens a window to pick another. `selectDeliveryTime` gives the
 * options, the one to show and its id, and a choice goes to the store as an id only.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/core/state/hooks';
import { texts } from '@/core/texts/texts';
import { Icon } from '@/ui/icons/Icon';
import { Text } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import { setDeliveryTime } from '../../state/cartActions';
import { selectDeliveryTime, selectDeliveryTimeId } from '../../state/cartSelectors';
import { cartIcon, stylize } from '../shoppingCartStyles';
import { SelectListModal } from './SelectListModal';

export function DeliveryTimeRow() {
  const dispatch = useAppDispatch();
  const { options, shown, id } = useAppSelector(selectDeliveryTime);
  const storedId = useAppSelector(selectDeliveryTimeId);
  const [modalVisible, setModalVisible] = useState(false);

  // Brings the stored id into line with the one the selector gives. If the store holds 'a' and the
  // selector gives 'b', 'b' is dispatched; once both are 'b' the check stops it, so the effect
  // doesn't go round.
  useEffect(() => {
    if (id !== storedId) dispatch(setDeliveryTime(id));
  }, [dispatch, id, storedId]);

  // Stands below the hooks because they must run in the same order at each draw. The effect
  // therefore does its work even while there is no time to show.
  if (!shown) return null;
  return (
    <View style={stylize('cartDeliveryTimeRowWrapper')}>
      <Text style={stylize('cartBottomBlockLabel')}>{texts.delivery}:</Text>
      <View style={stylize('cartDeliveryTimeList')}>
        <Touchable style={stylize('deliveryTimeListCallButton')} onPress={() => setModalVisible(true)}>
          <Text style={[stylize('cartBottomBlockLabel'), stylize('cartDeliveryTimeValue')]}>
            {shown.name}
          </Text>
          <Icon {...cartIcon('CART_DELIVERY_TIME_LIST')} />
        </Touchable>
      </View>
      <SelectListModal
        visible={modalVisible}
        modalTitle={texts.deliveryTimeSelectModalTitle}
        values={options}
        onSelect={option => dispatch(setDeliveryTime(option.id))}
        onClose={() => setModalVisible(false)}
      />
    </View>
  );
}
