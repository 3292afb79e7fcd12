import { Image, View } from 'react-native';
import { iconsOf } from '@/theme/iconsOf';
import { Icon } from '@/ui/icons/Icon';
import { Text } from '@/ui/Text';
import { stylize, stylizeConst } from './userProfileStyles';

type ProfileHeaderProps = { firstNameInput: string; lastNameInput: string; imageUrl?: string | null };

export function ProfileHeader({ firstNameInput, lastNameInput, imageUrl }: ProfileHeaderProps) {
  return (
    <View style={stylize('profileImageWrapper')}>
      {imageUrl ? (
        <Image source={{ uri: imageUrl }} resizeMethod="resize" style={stylize('userFaceImage')} />
      ) : (
        <View style={stylize('userFaceIcon')}>
          <Icon {...iconsOf(stylizeConst)('USER_FACE')} />
        </View>
      )}
      <Text style={stylize('profilePageUserNameText')}>{`${firstNameInput} ${lastNameInput}`}</Text>
    </View>
  );
}
