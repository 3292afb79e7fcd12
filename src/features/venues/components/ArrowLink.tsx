import { View } from 'react-native';
import { Icon } from '@/ui/icons/Icon';
import { Text } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import { stylize, venueIcon } from './venuePageStyles';

type ArrowLinkProps = {
  text: string;
  /** Without it the link belongs to something larger that is pressed. */
  onPress?: () => void;
  /** On the coloured ground of the address, on a picture, or on the page itself. */
  on?: keyof typeof looks;
};

const looks = {
  address: { box: 'mapLink', text: 'mapLinkText', icon: 'ARROW', iconBox: 'mapLinkIcon' },
  picture: { box: 'pictureLink', text: 'pictureLinkText', icon: 'EVENTS_ARROW', iconBox: 'linkIcon' },
  page: { box: 'link', text: 'linkText', icon: 'EVENTS_ARROW', iconBox: 'linkIcon' },
} as const;

/** A way on from a block of the venue's page. */
export function ArrowLink({ text, onPress, on = 'page' }: ArrowLinkProps) {
  const look = looks[on];
  const style = stylize(look.box);
  const content = (
    <>
      <Text style={stylize(look.text)}>{text}</Text>
      <Icon {...venueIcon(look.icon)} style={stylize(look.iconBox)} />
    </>
  );
  if (!onPress) return <View style={style}>{content}</View>;
  return (
    <Touchable style={style} onPress={onPress}>
      {content}
    </Touchable>
  );
}
