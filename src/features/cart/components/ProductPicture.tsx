import { useState } from 'react';
import { Image, Platform, View, type ImageResizeMode, type ImageStyle, type StyleProp } from 'react-native';
import { useBackOnline } from '@/platform/connectivity/useBackOnline';
import beer from '@assets/images/products/beer.png';
import bottle from '@assets/images/products/bottle.png';
import cider from '@assets/images/products/cider.png';
import hamburger from '@assets/images/products/hamburger.png';
import hotdog from '@assets/images/products/hotdog.png';
import redwine from '@assets/images/products/redwine.png';
import soda from '@assets/images/products/soda.png';
import whitewine from '@assets/images/products/whitewine.png';

const carried = new Map(
  Object.entries({ beer, bottle, cider, hamburger, hotdog, redwine, soda, whitewine }).map(
    ([name, picture]) => [`file://${name}`, picture],
  ),
);

type Props = {
  /** An address, or the name of a picture that the app carries, such as "file://beer". */
  icon: string | null | undefined;
  styleIOS?: StyleProp<ImageStyle>;
  styleAndroid?: StyleProp<ImageStyle>;
  resizeIOS?: ImageResizeMode;
  resizeAndroid?: ImageResizeMode;
};

/** A product without a picture keeps the picture's place, so that the rows of a list stay in line. */
export function ProductPicture({ icon, styleIOS, styleAndroid, resizeIOS, resizeAndroid }: Props) {
  const [style, resizeMode] = Platform.OS === 'ios' ? [styleIOS, resizeIOS] : [styleAndroid, resizeAndroid];
  const [{ tries, failed }, setOutcome] = useState({ tries: 0, failed: false });
  if (!icon) return <View style={style} />;
  return (
    <>
      <Image
        key={tries}
        source={carried.get(icon) ?? { uri: icon }}
        style={style}
        resizeMode={resizeMode}
        resizeMethod="resize"
        onError={() => setOutcome({ tries, failed: true })}
      />
      {failed && <BackOnline then={() => setOutcome({ tries: tries + 1, failed: false })} />}
    </>
  );
}

/** Only pictures that failed listen: a list has hundreds. */
function BackOnline({ then }: { then: () => void }) {
  useBackOnline(then);
  return null;
}
