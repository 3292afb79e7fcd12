import { View } from 'react-native';
import { texts } from '@/core/texts/texts';
import { Icon } from '@/ui/icons/Icon';
import { IconLibs } from '@/ui/icons/IconLibs';
import { Text } from '@/ui/Text';
import { stylize } from './creditCardStyles';

const logos = {
  nets: { glyph: 'credit-card', style: 'paymentMethodLogoImage' },
  mobilePay: { glyph: 'smartphone', style: 'paymentMethodLogoImage' },
  siirto: { glyph: 'swap-horiz', style: 'paymentMethodLogoImage' },
  euroloan: { glyph: 'account-balance', style: 'paymentMethodLogoImage' },
  applePay: { glyph: 'account-balance-wallet', style: 'applePayImage' },
  afterPay: { glyph: 'receipt', style: 'afterPayImage' },
} as const;

/** The picture of a payment service, in the brand's colours: the services' own marks aren't ours to ship. */
export function PaymentLogo({ service }: { service: keyof typeof logos }) {
  const { glyph, style } = logos[service];
  return (
    <View style={[stylize('logo'), stylize(style)]}>
      <Icon lib={IconLibs.MaterialIcon} name={glyph} style={stylize('logoGlyph')} />
      {/* This one stands in place of a title. */}
      {service === 'afterPay' && <Text style={stylize('logoText')}>{texts.afterPayTitle}</Text>}
    </View>
  );
}
