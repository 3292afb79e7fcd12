import { ScrollView, View } from 'react-native';
import type { SubmitOrderReply } from '@/api/records';
import { priceText } from '@/core/helpers/money';
import type { ScreenProps } from '@/core/navigation/Navigator';
import { useAppSelector } from '@/core/state/hooks';
import { texts } from '@/core/texts/texts';
import { getUserPhoneNumber } from '@/features/account/state/profileSelectors';
import { PaymentLogo } from '@/features/payments/components/PaymentLogo';
import { SubmitButton } from '@/ui/buttons/SubmitButton';
import { Text } from '@/ui/Text';
import { AppToolbar } from '@/ui/toolbar/AppToolbar';
import { useBankPayment } from '../hooks/useBankPayment';
import { stylize } from './siirtoStyles';

declare module '@/core/navigation/RouteRecord' {
  interface RouteParams {
    /** The reply to `submitSiirtoOrder`: the page opens only after its success. */
    SiirtoPurchasing: { siirtoOrder: SubmitOrderReply };
  }
}

/** Waits while the guest pays in the bank's app. There is no way back but to cancel the order. */
export function SiirtoPurchasing(screen: ScreenProps<'SiirtoPurchasing'>) {
  const phone = useAppSelector(getUserPhoneNumber);
  const { siirtoOrder, cancelling, busy, onCancelOrder, openSiirtoApp } = useBankPayment(screen);
  const route = {
    ...screen.route,
    siirtoOrder: siirtoOrder ?? screen.route.siirtoOrder,
    onBackPress: onCancelOrder,
  };
  const totalPrice = siirtoOrder?.submittedOrder?.totalPrice;

  return (
    <View style={stylize('pageContainer')}>
      <AppToolbar {...screen} route={route} title={texts.siirtoPurchasingPageTitle} />
      <ScrollView contentContainerStyle={stylize('content')}>
        <PaymentLogo service="siirto" />
        <Text style={stylize('description')}>{texts.siirtoPageDescription}</Text>
        <Text style={stylize('phone')}>{phone}</Text>
        {typeof totalPrice === 'number' && <Text style={stylize('total')}>{priceText(totalPrice)}</Text>}
      </ScrollView>
      <View style={stylize('buttons')}>
        <View style={stylize('half')}>
          <SubmitButton
            buttonText={texts.cancel}
            style={stylize('cancelButton')}
            disableIcon
            isLoading={cancelling}
            notActive={busy}
            onPress={onCancelOrder}
          />
        </View>
        <View style={stylize('half')}>
          <SubmitButton buttonText={texts.siirtoOpenApp} notActive={busy} onPress={openSiirtoApp} />
        </View>
      </View>
    </View>
  );
}
