import { View } from 'react-native';
import type { MembershipRecord } from '@/api/records';
import { joined } from '@/core/helpers/joined';
import { textOf, texts } from '@/core/texts/texts';
import { Text } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import { endDateText } from '../rules/endDate';
import { stylize } from './membershipBuyingStyles';

type Props = { membership: MembershipRecord; onCancel: () => void; onChangeCard: () => void };

export function MembershipStatusPanel({ membership, onCancel, onChangeCard }: Props) {
  const { memberLevel, recurringActive, endDateString, paymentMethod: card } = membership;
  return (
    <View style={stylize('status')}>
      <Text style={stylize('statusText')}>
        {`${texts.currentMembership} ${textOf(`memberLevel_${memberLevel}`) ?? ''}`}
      </Text>
      {!recurringActive && (
        <Text style={stylize('statusText')}>
          {endDateString
            ? `${texts.membershipExpires} ${endDateText(endDateString)}`
            : texts.membershipActive}
        </Text>
      )}
      {recurringActive && card && (
        <View style={stylize('statusRow')}>
          <Text style={stylize('statusText')}>
            {joined(' ', texts.creditCard, card.cardName || card.title)}
          </Text>
          <Touchable onPress={onChangeCard}>
            <Text style={stylize('statusLink')}>{` (${texts.change})`}</Text>
          </Touchable>
        </View>
      )}
      {recurringActive && (
        <Touchable onPress={onCancel}>
          <Text style={stylize('statusLink')}>{texts.cancelMembership}</Text>
        </Touchable>
      )}
    </View>
  );
}
