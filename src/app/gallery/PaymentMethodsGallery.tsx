/*
 * Draws payment method rows from made-up cards, without a store or a server. One helper builds the
 * props that the rows have in common, and each row adds what it needs besides, either a settings
 * handler or the enabled flag.
 */
import { View } from 'react-native';
import { noop } from '@/core/helpers/noop';
import { CreditCardItem } from '@/features/payments/components/CreditCardItem';
import {
  AfterPayItem,
  ApplePayItem,
  EuroloanItem,
  MobilePayItem,
  NetsItem,
  SiirtoItem,
} from '@/features/payments/components/methodItems';
import { GallerySection } from './GallerySection';

/**
 * The code serves as the card's id too, and the title as its method name. row('euroloan') leaves
 * title, methodName and cardName undefined, which shows the row with no texts from the card.
 */
const row = (methodCode: string, title?: string, cardName?: string) => ({
  card: { id: methodCode, methodCode, methodName: title, title, cardName },
  listType: 'SELECT_LIST' as const,
  selectCard: noop,
});

/** A stored card, and the rows of the ways to pay that no page lists. */
export function PaymentMethodsGallery() {
  // The plain View keeps the section's gap from coming between the rows, as they are one child of
  // the section.
  return (
    <GallerySection title="Ways to pay">
      <View>
        <CreditCardItem {...row('nets-visa', 'Visa •••• 4242', 'Everyday card')} openSettings={noop} />
        <NetsItem {...row('nets-any')} openSettings={noop} />
        <AfterPayItem {...row('afterpay', 'Invoice')} openSettings={noop} />
        <EuroloanItem {...row('euroloan')} openSettings={noop} />
        <MobilePayItem {...row('mobilepay')} enabled />
        <ApplePayItem {...row('applepay')} enabled />
        <SiirtoItem {...row('nordeasiirto', 'Siirto', 'Current account')} enabled />
      </View>
    </GallerySection>
  );
}
