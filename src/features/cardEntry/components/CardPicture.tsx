import { useEffect, useState } from 'react';
import { Animated, Image, View } from 'react-native';
import { specificImages } from '@/core/config/specificImages';
import { texts } from '@/core/texts/texts';
import type { CardField, TypedCard } from '@/platform/cardPayment/readCard';
import { spring } from '@/ui/animationDriver';
import { pictureFill } from '@/ui/pictureFill';
import { Text } from '@/ui/Text';
import { CC_TYPES, type CardBrand } from '../rules/cardNumber';
import { BrandMark } from './BrandMark';
import { stylize, stylizeConst } from './cardEntryStyles';

const placeholders: TypedCard = { number: '•••• •••• •••• ••••', expiry: '••/••', cvc: '•••' };

type CardPictureProps = { card: TypedCard; focused?: CardField; brand?: CardBrand; scale?: number };

/** The card as far as it is typed. It turns over for the security code. */
export function CardPicture({ card, focused, brand, scale = 1 }: CardPictureProps) {
  const cvcInFront = brand === CC_TYPES.americanExpress;
  const turned = focused === 'cvc' && !cvcInFront;
  const [turn] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const turning = spring(turn, { toValue: turned ? 1 : 0, friction: 10 });
    turning.start();
    return () => turning.stop();
  }, [turn, turned]);

  const face = (...outputRange: string[]) => [
    stylize('face'),
    {
      transform: [{ perspective: 2000 }, { rotateY: turn.interpolate({ inputRange: [0, 1], outputRange }) }],
    },
  ];
  const value = (field: CardField, place: Parameters<typeof stylize>[0] = field) => (
    <Text
      style={[
        stylize(place),
        card[field].length > placeholders.number.length && stylize('longNumber'),
        !card[field] && stylize('placeholder'),
        focused === field && stylize('focused'),
      ]}
    >
      {card[field] || placeholders[field]}
    </Text>
  );

  // A scaled card keeps its upper edge.
  const translateY = ((stylizeConst<number>('HEIGHT_CARD_IMAGE') ?? 0) * (scale - 1)) / 2;

  // Screen readers have the fields, which say the same.
  return (
    <View aria-hidden style={[stylize('card'), scale !== 1 && { transform: [{ translateY }, { scale }] }]}>
      <Animated.View style={face('0deg', '180deg')}>
        <Image source={specificImages.CREDIT_CARD_FRONT_SIDE} resizeMode="stretch" style={pictureFill} />
        {brand && <BrandMark type={brand} />}
        {value('number')}
        <Text
          style={[stylize('expiryLabel'), stylize('placeholder'), focused === 'expiry' && stylize('bold')]}
        >
          {texts.StripeExpire}
        </Text>
        {value('expiry')}
        {cvcInFront && value('cvc', 'amexCvc')}
      </Animated.View>
      <Animated.View style={face('-180deg', '0deg')}>
        <Image source={specificImages.CREDIT_CARD_BACK_SIDE} resizeMode="stretch" style={pictureFill} />
        {value('cvc')}
      </Animated.View>
    </View>
  );
}
