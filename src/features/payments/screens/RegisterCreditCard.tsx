import { ScrollView, View } from 'react-native';
import { config } from '@/core/config/config';
import type { ScreenProps } from '@/core/navigation/Navigator';
import { texts } from '@/core/texts/texts';
import { Loader } from '@/ui/loaders/Loader';
import { AnimatedListItem } from '@/ui/rows/AnimatedListItem';
import { Text } from '@/ui/Text';
import { CcTypeActionIcon } from '../components/cardIcons';
import { stylize, stylizeConst } from '../components/creditCardStyles';
import { PaymentLogo } from '../components/PaymentLogo';
import { useCardRegistration } from '../hooks/useCardRegistration';

const ROW_DELAY = 200;

/** The kinds of methods that the guest can add. */
export function RegisterCreditCard(screen: ScreenProps<'RegisterCreditCard'>) {
  const { storing, registerWithNets } = useCardRegistration(screen);

  const rows = [
    {
      paymentType: 'nets',
      configArray: [config.netsPayEnabled],
      row: {
        faceIcon: <PaymentLogo service="nets" />,
        titleText: texts.netsPayTitle,
        contentText: texts.registerStripeCCdescription,
        onPress: registerWithNets,
      },
    },
  ].filter(({ configArray }) => configArray.every(Boolean));

  const actionIcon = storing ? (
    <View style={stylize('ccTypeIcon')}>
      <Loader color={stylizeConst('ICON_CC_TYPE_ACTION_COLOR')} />
    </View>
  ) : (
    <CcTypeActionIcon />
  );

  return (
    <ScrollView style={stylize('pageContainer')}>
      <Text role="heading" style={stylize('pageTitle')}>
        {texts.selectCardTypeTitle}
      </Text>
      {rows.map(({ paymentType, row }, index) => (
        <AnimatedListItem
          key={paymentType}
          {...row}
          actionType="WIDE"
          style={stylize('ccItem')}
          actionIcon={actionIcon}
          animationDelay={ROW_DELAY * (index + 1)}
        />
      ))}
      <Text style={stylize('attentionText')}>{texts.paymentProviderText}</Text>
    </ScrollView>
  );
}
