import { View } from 'react-native';
import { Icon } from '@/ui/Icon';
import { Text } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import { stylize, stylizeConst } from './venuePageStyles';

type ArrowLinkProps = {
  text: string;
  /** Without it the link belongs to something larger that is pressed. */
  onPress?: () => void;
  /** On the coloured ground of the address, on a picture, or on the page itself. */
  on?: 'address' | 'picture' | 'page';
};

const texts = { address: 'mapLinkText', picture: 'pictureLinkText', page: 'linkText' } as const;

/** A way on from a block of the venue's page. */
export function ArrowLink({ text, onPress, on = 'page' }: ArrowLinkProps) {
  const onAddress = on === 'address';
  const icon = onAddress ? 'ICON_ARROW' : 'ICON_EVENTS_ARROW';
  const style = stylize(onAddress ? 'mapLink' : 'link');
  const content = (
    <>
      <Text style={stylize(texts[on])}>{text}</Text>
      <Icon
        lib={stylizeConst(`${icon}_LIB`)}
        name={stylizeConst(`${icon}_NAME`)}
        size={stylizeConst(`${icon}_SIZE`)}
        color={stylizeConst(`${icon}_COLOR`)}
        style={stylize(onAddress ? 'mapLinkIcon' : 'linkIcon')}
      />
    </>
  );
  if (!onPress) return <View style={style}>{content}</View>;
  return (
    <Touchable style={style} onPress={onPress}>
      {content}
    </Touchable>
  );
}
