/*
 * Shows a link that fades out and then asks the parent to open the history or, once the parent
 * says it is open, a heading with the count. The parent owns the opened flag; only the opacity
 * lives here.
 */
import { useState } from 'react';
import { Animated, View } from 'react-native';
import { texts } from '@/core/texts/texts';
import { nativeDriver } from '@/ui/animationDriver';
import { TextLinkButton } from '@/ui/buttons/TextLinkButton';
import { Text } from '@/ui/Text';
import { stylize } from './ordersListStyles';

type HistoryHeadingProps = { opened: boolean; count: number; onOpen: () => void };

/** The link that opens the history, and then its title. */
export function HistoryHeading({ opened, count, onOpen }: HistoryHeadingProps) {
  // The lazy initialiser creates one value for the component's whole life, so a render doesn't
  // restart the fade.
  const [opacity] = useState(() => new Animated.Value(1));
  // onOpen waits for the 200 ms fade. If the animation is stopped early, finished is false and
  // onOpen isn't called.
  const fadeOut = () =>
    Animated.timing(opacity, { toValue: 0, duration: 200, ...nativeDriver }).start(
      ({ finished }) => finished && onOpen(),
    );

  if (!opened) {
    return (
      <Animated.View style={{ opacity }}>
        <TextLinkButton
          text={texts.showOrdersHistory}
          style={stylize('noHistoryWrapper')}
          textStyle={stylize('showHistoryLink')}
          onPress={fadeOut}
        />
      </Animated.View>
    );
  }
  return (
    <>
      <View style={stylize('orderHistoryTitleView')}>
        <Text role="heading" style={stylize('listTitle')}>{`${texts.deliveredOrders} (${count})`}</Text>
      </View>
      {count === 0 && <Text style={stylize('emptyActiveOrdersText')}>{texts.noHistoryOrders}</Text>}
    </>
  );
}
