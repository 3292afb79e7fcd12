import { useState } from 'react';
import { ScrollView } from 'react-native';
import { useAppStore } from '@/core/state/hooks';
import { texts } from '@/core/texts/texts';
import { Text } from '@/ui/Text';
import { selectPurchaseResult } from '../state/orderSelectors';
import { stylize } from './purchasedOrderResultStyles';

/** What the server has to say about a purchase that leaves no order to follow. */
export function PurchasedOrderResultPage() {
  const store = useAppStore();
  // The store forgets the result when the next order is sent, and this page may still be in the stack then.
  const [result] = useState(() => selectPurchaseResult(store.getState()));

  return (
    <ScrollView tabIndex={0} style={stylize('pageContainer')} contentContainerStyle={stylize('content')}>
      <Text role="heading" style={stylize('pageTitle')}>
        {result?.title || texts.orderSubmittedTitle}
      </Text>
      {!!result?.description && <Text style={stylize('pageDescription')}>{result.description}</Text>}
    </ScrollView>
  );
}
