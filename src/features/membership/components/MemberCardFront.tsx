import { useState } from 'react';
import { Image, View } from 'react-native';
import type { UserProfile } from '@/api/records';
import { useNow } from '@/core/helpers/time/useNow';
import { textOf } from '@/core/texts/texts';
import { pictureFill } from '@/ui/pictureFill';
import { Text } from '@/ui/Text';
import { CardQrCode } from '@/ui/turntable/CardQrCode';
import { endDateText, hasEnded } from '../rules/endDate';
import { levelOfLook } from '../rules/memberLevels';
import { CARD_PICTURE_RATIO, defaultCardPicture, localImageUrls } from './memberCardPictures';
import { stylize, stylizeConst } from './memberCardStyles';

const CHECK_INTERVAL = 6000;

/** What staff look at. It is there only while the membership lasts. */
export function MemberCardFront({ profile }: { profile: Partial<UserProfile> }) {
  const { membership, firstName, lastName, businessUnitName } = profile;
  const now = useNow(CHECK_INTERVAL);
  // The empty band above and below the picture.
  const [gap, setGap] = useState(0);
  if (!membership?.memberLevel || hasEnded(membership.endDateString, now)) return null;

  const { barcode, endDateString } = membership;
  const level = levelOfLook(membership.memberLevel);
  const margin = stylizeConst<number>('MARGIN_TURNTABLE_VIEW') ?? 0;
  return (
    <View
      testID="memberCardFront"
      style={stylize('front')}
      onLayout={({ nativeEvent: { layout } }) =>
        setGap(Math.max(0, (layout.height - layout.width * CARD_PICTURE_RATIO) / 2))
      }
    >
      <Image
        aria-hidden
        source={barcode ? defaultCardPicture : localImageUrls[level]}
        resizeMode="contain"
        style={[pictureFill, stylize('picture')]}
      />
      <Text
        numberOfLines={2}
        style={[
          stylize('name'),
          { top: gap + margin / 2, color: textOf(`membershipcard_color_text_${level}`) },
        ]}
      >
        {`${firstName ?? ''} ${lastName ?? ''}`.toUpperCase()}
      </Text>
      {!!barcode && <CardQrCode stylizeConst={stylizeConst} value={barcode} />}
      {!!endDateString && (
        <View style={[stylize('block'), { bottom: gap + margin / (businessUnitName ? 4 : 2) }]}>
          <Text style={stylize('date')}>{endDateText(endDateString)}</Text>
          {!!businessUnitName && <Text style={stylize('date')}>{businessUnitName}</Text>}
        </View>
      )}
    </View>
  );
}
