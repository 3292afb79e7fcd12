import { memo, useEffect, useRef, useState } from 'react';
import { Animated, View } from 'react-native';
import { Text } from '@/ui/Text';
import { stylize } from '../productsPageStyles';

type ProductLongDescriptionProps = { longDescription: string; open: boolean };

/** Folds open below a product's row, to the height that its text has. */
export const ProductLongDescription = memo(function ProductLongDescription({
  longDescription,
  open,
}: ProductLongDescriptionProps) {
  const [textHeight, setTextHeight] = useState(0);
  const [height] = useState(() => new Animated.Value(0));
  const toValue = open ? textHeight : 0;
  const hasMoved = useRef(false);

  useEffect(() => {
    // Else each row that is scrolled in would be drawn a dozen times over, for a move from 0 to 0.
    hasMoved.current ||= toValue > 0;
    if (!hasMoved.current) return;
    const fold = Animated.timing(height, { toValue, duration: 200, useNativeDriver: false });
    fold.start();
    return () => fold.stop();
  }, [height, toValue]);

  return (
    <Animated.View style={[stylize('productLongDescriptionFold'), { height }]}>
      <View
        style={stylize('productLongDescriptionWrapper')}
        // In browsers a covered page measures nothing.
        onLayout={({ nativeEvent: { layout } }) => layout.height > 0 && setTextHeight(layout.height)}
      >
        <Text style={stylize('productItemLongDescription')}>{longDescription}</Text>
      </View>
    </Animated.View>
  );
});
