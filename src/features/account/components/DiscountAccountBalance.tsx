import { View, type StyleProp, type ViewStyle } from 'react-native';
import { constants } from '@/core/helpers/constants';
import { Text } from '@/ui/Text';
import { stylize } from './discountAccountStyles';

type DiscountAccountBalanceProps = {
  balance?: number;
  currencySymbol?: string;
  style?: StyleProp<ViewStyle>;
};

export function DiscountAccountBalance({ balance, currencySymbol, style }: DiscountAccountBalanceProps) {
  const amount = Number(balance ?? 0).toFixed(constants.priceToFixed);
  return (
    <View style={style ?? stylize('discountAccountItem')}>
      <Text style={stylize('balance')}>{`${amount} ${currencySymbol ?? ''}`}</Text>
    </View>
  );
}
