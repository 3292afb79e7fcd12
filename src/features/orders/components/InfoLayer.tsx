import { ScrollView, View, type StyleProp, type ViewStyle } from 'react-native';
import { texts } from '@/core/texts/texts';
import { Icon } from '@/ui/icons/Icon';
import { FadingModal } from '@/ui/modals/FadingModal';
import { fitting } from '@/ui/modals/fitting';
import { Text } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import { stylize, stylizeConst } from './infoLayerStyles';
import { orderIcon } from './orderIcon';

/** What the opener of a page gives it for its layer. */
export type InfoParams = { showInfo?: boolean; infoTitle?: string; infoText?: string };

type InfoLayerProps = {
  visible?: boolean;
  titleContent?: string;
  textContent?: string;
  onClose: () => void;
  modalContainerStyle?: StyleProp<ViewStyle>;
  /** Points at the newest order of the list. */
  topHint?: boolean;
  /** Points at the order bar. */
  bottomHint?: boolean;
};

/** A message over the dimmed screen, centred unless it stands between both hints. Only its button closes it. */
export function InfoLayer({
  visible,
  titleContent,
  textContent,
  onClose,
  modalContainerStyle,
  topHint,
  bottomHint,
}: InfoLayerProps) {
  const centred = !(topHint && bottomHint) && stylize('orderErrorPageContainer');

  return (
    <FadingModal
      visible={visible}
      label={titleContent}
      backdrop={[stylize('modalBackground'), modalContainerStyle, centred]}
    >
      <View style={[stylize('column'), fitting]}>
        {topHint && (
          <View style={stylize('topInfoBlock')}>
            <View style={stylize('topInfoBlockIcon')}>
              <Icon {...orderIcon('TOP_INFO_BLOCK')} />
            </View>
            <View style={stylize('topInfoBlockContainer')}>
              <Text style={stylize('topInfoBlockText')}>{texts.orderListTopHelper}</Text>
            </View>
          </View>
        )}
        <View style={[stylize('middleInfoBlock'), fitting]}>
          <ScrollView style={fitting} contentContainerStyle={stylize('middleInfoBlockWords')}>
            <Text style={stylize('middleInfoBlockTitle')}>{titleContent}</Text>
            <Text style={stylize('middleInfoBlockText')}>{textContent}</Text>
          </ScrollView>
          <Touchable
            feedback="highlight"
            pressColor={stylizeConst('COLOR_PRESS_MIDDLE_INFO_BLOCK_BUTTON')}
            style={stylize('middleInfoBlockButton')}
            onPress={onClose}
          >
            <Text style={stylize('middleInfoBlockButtonText')}>{texts.gotIt}</Text>
          </Touchable>
        </View>
      </View>
      {bottomHint && (
        <View style={stylize('bottomInfoBlock')}>
          <Icon {...orderIcon('BOTTOM_INFO_BLOCK')} style={stylize('bottomBlockInfoIcon')} />
          <View style={stylize('bottomInfoBlockContainer')}>
            <Text style={stylize('topInfoBlockText')}>{texts.orderListBottomHelper}</Text>
          </View>
        </View>
      )}
    </FadingModal>
  );
}
