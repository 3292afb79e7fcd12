import dayjs from 'dayjs';
import { View } from 'react-native';
import type { CampaignMessage } from '@/api/records';
import { Icon } from '@/ui/icons/Icon';
import { Text } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import { stylize, stylizeConst } from './marketingMessageStyles';

export function MessageRow({ message, onPress }: { message: CampaignMessage; onPress: () => void }) {
  const icon = stylizeConst<string>('ICON_MESSAGE_ITEM_NAME');
  const created = message.creationTime ? dayjs(message.creationTime) : null;

  return (
    <Touchable style={stylize('row')} onPress={onPress}>
      {icon ? (
        <Icon
          name={icon}
          lib={stylizeConst('ICON_MESSAGE_ITEM_FACE_LIBRARY')}
          size={stylizeConst('ICON_MESSAGE_ITEM_SIZE')}
          color={stylizeConst('ICON_MESSAGE_ITEM_COLOR')}
          style={stylize('rowIcon')}
        />
      ) : null}
      <View style={stylize('rowTexts')}>
        <Text style={stylize('rowTitle')}>{message.title}</Text>
        <Text style={stylize('rowText')} numberOfLines={3}>
          {message.text}
        </Text>
      </View>
      <View style={stylize('rowTimes')}>
        <Text style={stylize('rowText')}>{created?.format('DD.MM.YYYY')}</Text>
        <Text style={stylize('rowText')}>{created?.format('HH:mm')}</Text>
      </View>
    </Touchable>
  );
}
