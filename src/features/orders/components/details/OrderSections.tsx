/*
 * Lays an order out as three blocks of text, each closed by a separator line. The first two map
 * prepared lines through row; the third pairs the time of each status with its wording, in the
 * order in which the record holds them. The wording comes from the text rules, so this code deals
 * with layout.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { OrderRecord } from '@/api/records';
import { texts } from '@/core/texts/texts';
import { Text } from '@/ui/Text';
import { productLines, statusText, summaryLines, timeText } from '../../rules/orderTexts';
import { stylize } from './orderDetailsStyles';

/** An order's summary, its products and the history of its statuses. */
export function OrderSections({ order }: { order: OrderRecord }) {
  return (
    <View style={stylize('orderDetailSummary')}>
      <Section>{summaryLines(order).map(row)}</Section>
      <Section title={texts.orderProducts}>{productLines(order).map(row)}</Section>
      <Section title={texts.orderStatuses}>
        {order.statuses.map(({ code, timestamp }, index) => (
          <View key={index} style={stylize('orderDetailStatusView')}>
            <Text style={stylize('orderDetailRowText')}>{timeText(timestamp)}</Text>
            <Text style={[stylize('orderDetailRowText'), stylize('orderDetailStatusCode')]}>
              {statusText(code)}
            </Text>
          </View>
        ))}
      </Section>
    </View>
  );
}

/**
 * Serves directly as a map callback, so the index arrives as its second argument. As a key it
 * keeps two lines with the same text apart.
 */
const row = (text: string, index: number) => (
  <Text key={index} style={stylize('orderDetailRowText')}>
    {text}
  </Text>
);

function Section({ title, children }: { title?: string; children: ReactNode }) {
  // The separator stands outside the wrapper, whose horizontal margin would otherwise shorten it.
  // It is drawn even if children is an empty list. Only an undefined title leaves the heading out,
  // as in the summary.
  return (
    <>
      <View style={stylize('orderDetailStatusWrapper')}>
        {title !== undefined && (
          <Text role="heading" style={stylize('orderDetailRowTitle')}>
            {title}
          </Text>
        )}
        {children}
      </View>
      <View style={stylize('orderDetailsSeparator')} />
    </>
  );
}
