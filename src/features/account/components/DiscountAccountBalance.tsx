import { View, type StyleProp, type ViewStyle } from 'react-native';
import { constants } from '@/core/helpers/constants';
import { numberText } from '@/core/texts/numberText';
import { Text } from '@/ui/Text';
import { stylize } from './discountAccountStyles';

type DiscountAccountBalanceProps = {
  balance?: number;
  currencySymbol?: string;
  style?: StyleProp<ViewStyle>;
};

export function DiscountAccountBalance({ balance, currencySymbol, style }: DiscountAccountBalanceProps) {
  const amount = numberText(Number(balance ?? 0), constants.priceToFixed);
  return (
    <View style={style ?? stylize('discountAccountItem')}>
      <Text style={stylize('balance')}>{`${amount} ${currencySymbol ?? ''}`}</Text>
    </View>
  );
}
