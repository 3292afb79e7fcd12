import { View } from 'react-native';
import { config } from '@/core/config/config';
import { texts } from '@/core/texts/texts';
import { CcTypeIcon } from './cardIcons';
import { stylize, stylizeConst } from './creditCardStyles';
import { MethodRow, type MethodItemProps, type StoredMethodItemProps } from './MethodRow';
import { PaymentLogo } from './PaymentLogo';

/* The rows of the ways to pay that aren't stored cards. */

/** Shown where the build has the service, unless `enabled` says otherwise. */
type SwitchedProps = MethodItemProps & { enabled?: boolean };

export function MobilePayItem({ enabled = config.mobilePayEnabled, ...row }: SwitchedProps) {
  if (!enabled) return null;
  return (
    <MethodRow
      {...row}
      faceIcon={<PaymentLogo service="mobilePay" />}
      titleText={texts.mobilePayTitle}
      contentText={texts.mobilePayText}
    />
  );
}

export function ApplePayItem({
  enabled = config.stripePayEnabled && config.stripeApplePayEnabled,
  ...row
}: SwitchedProps) {
  if (!enabled) return null;
  const face = (
    <View style={stylize('applePayContainer')}>
      <PaymentLogo service="applePay" />
    </View>
  );
  return (
    <MethodRow {...row} faceIcon={face} titleText={texts.applePay} contentText={texts.purchaseWithApplePay} />
  );
}

export function SiirtoItem({ enabled = config.enableSiirto, ...row }: SwitchedProps) {
  if (!enabled) return null;
  return (
    <MethodRow
      {...row}
      faceIcon={<PaymentLogo service="siirto" />}
      titleText={row.card.title}
      contentText={row.card.cardName}
    />
  );
}

export function AfterPayItem(row: StoredMethodItemProps) {
  return (
    <MethodRow
      {...row}
      faceIcon={<CcTypeIcon name={stylizeConst('ICON_SSN_NAME')} />}
      titleText={config.enablePaymentMethodLogos ? <PaymentLogo service="afterPay" /> : row.card.methodName}
      contentText={texts.afterPayText}
      additionText={texts.afterPayAdditionalText.trim()}
    />
  );
}

export function EuroloanItem(row: StoredMethodItemProps) {
  return (
    <MethodRow
      {...row}
      faceIcon={<PaymentLogo service="euroloan" />}
      titleText={texts.eurolanTitle}
      contentText={texts.eurolanText}
    />
  );
}

export function NetsItem(row: StoredMethodItemProps) {
  return (
    <MethodRow
      {...row}
      faceIcon={<PaymentLogo service="nets" />}
      titleText={texts.netsPayTitle}
      contentText={texts.registerStripeCCdescription}
    />
  );
}
