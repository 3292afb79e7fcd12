import { ScrollView, View } from 'react-native';
import type { MembershipProductRecord } from '@/api/records';
import { toast } from '@/platform/toast/toast';
import { baseStyles } from '@/theme/baseStyles';
import { Loader } from '@/ui/loaders/Loader';
import { AnimatedListItem } from '@/ui/rows/AnimatedListItem';
import { Text } from '@/ui/Text';
import { stylize } from './membershipBuyingStyles';
import { MembershipSelectionMark } from './MembershipSelectionMark';

type Props = {
  products: MembershipProductRecord[];
  selectedId?: string;
  onSelect: (id: string) => void;
  isLoading: boolean;
};

export function MembershipProductList({ products, selectedId, onSelect, isLoading }: Props) {
  if (isLoading) {
    return (
      <View style={stylize('loader')}>
        <Loader color={baseStyles().primaryBackground.backgroundColor} />
      </View>
    );
  }
  return (
    <View role="radiogroup" style={stylize('listGround')}>
      <ScrollView style={stylize('list')}>
        {products.map(({ id, name, shortDescription, billingPeriodInMonths, disabled, disabledText }) => (
          <AnimatedListItem
            key={id}
            actionType="WIDE"
            isChosen={id === selectedId}
            style={stylize('row')}
            titleText={name}
            titleStyle={stylize('rowTitle')}
            contentText={shortDescription}
            contentStyle={stylize('rowText')}
            faceIcon={
              <View style={stylize('faceIcon')}>
                <Text style={stylize('faceIconText')}>{billingPeriodInMonths ?? 0}</Text>
              </View>
            }
            actionIcon={<MembershipSelectionMark isSelected={id === selectedId} />}
            onPress={() => (disabled ? toast.show(disabledText ?? '') : onSelect(id))}
          />
        ))}
      </ScrollView>
    </View>
  );
}
