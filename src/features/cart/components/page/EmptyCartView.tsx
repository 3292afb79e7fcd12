import { View } from 'react-native';
import { DropIn } from '@/ui/DropIn';
import { Icon } from '@/ui/icons/Icon';
import { Text } from '@/ui/Text';
import { cartIcon, stylize } from '../shoppingCartStyles';

/** It drops in late enough for a cart that has just become an order to leave unseen. */
export function EmptyCartView({ text, iconName }: { text: string; iconName?: string }) {
  const icon = cartIcon('EMPTY_CART');
  return (
    <View style={stylize('emptyCartPageContainer')}>
      <DropIn style={stylize('emptyCartColumn')}>
        <Icon {...icon} name={iconName ?? icon.name} style={stylize('emptyCartIcon')} />
        <Text style={stylize('emptyCartErrorText')}>{text}</Text>
      </DropIn>
    </View>
  );
}
