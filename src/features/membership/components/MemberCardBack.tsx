import { Image, View } from 'react-native';
import { pictureFill } from '@/ui/pictureFill';
import { Text } from '@/ui/Text';
import { defaultCardPicture } from './memberCardPictures';
import { stylize } from './memberCardStyles';

export function MemberCardBack({ text }: { text: string }) {
  return (
    <View style={stylize('back')}>
      <Image aria-hidden source={defaultCardPicture} resizeMode="contain" style={pictureFill} />
      <Text style={stylize('backText')}>{text}</Text>
    </View>
  );
}
