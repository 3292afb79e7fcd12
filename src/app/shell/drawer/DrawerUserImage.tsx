import { Image, View, type ImageSourcePropType } from 'react-native';
import { Icon } from '@/ui/icons/Icon';
import { drawerIcon, stylize } from './drawerStyles';

export function DrawerUserImage({ imageUrl }: { imageUrl?: string | ImageSourcePropType | null }) {
  if (imageUrl) {
    const source = typeof imageUrl === 'string' ? { uri: imageUrl } : imageUrl;
    return <Image resizeMethod="resize" source={source} style={stylize('userImage')} />;
  }
  return (
    <View style={stylize('userEmptyImage')}>
      <Icon {...drawerIcon('USER')} />
    </View>
  );
}
