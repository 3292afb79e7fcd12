import { Image, View } from 'react-native';
import { specificImages } from '@/core/config/specificImages';
import type { ScreenProps } from '@/core/navigation/Navigator';
import { useAppSelector } from '@/core/state/hooks';
import { SubmitButton } from '@/ui/buttons/SubmitButton';
import { FixedHeightScrollView } from '@/ui/layout/FixedHeightScrollView';
import { ProfileHeader } from '../components/profile/ProfileHeader';
import { ProfileInputsBlock } from '../components/profile/ProfileInputsBlock';
import { stylize } from '../components/profile/userProfileStyles';
import { useProfileForm } from '../hooks/useProfileForm';
import { useProfileSave } from '../hooks/useProfileSave';
import { selectUserProfile } from '../state/profileSelectors';
import { selectIsSaving } from '../state/userSelectors';

/** The guest's details, as far as the brand asks for them. */
export function UserProfilePage({ route }: ScreenProps<'UserProfilePage'>) {
  const { imageUrl } = useAppSelector(selectUserProfile);
  const isSaving = useAppSelector(selectIsSaving);
  const { values, onChange } = useProfileForm(route.languageChange);
  const save = useProfileSave();

  return (
    <View style={stylize('pageContainer')}>
      {/* On every platform: where a brand's form has no ground of its own, its colours are made for this picture. */}
      <Image source={specificImages.PROFILE_PAGE_BACKGROUND} resizeMode="cover" style={stylize('imageBg')} />
      <FixedHeightScrollView
        scrollStyle={stylize('profilePageContainer')}
        containerStyle={stylize('longForm')}
      >
        <View style={stylize('profilePageContentBlock')}>
          <ProfileHeader
            firstNameInput={String(values.firstName ?? '')}
            lastNameInput={String(values.lastName ?? '')}
            imageUrl={imageUrl}
          />
          <ProfileInputsBlock values={values} onChange={onChange} />
        </View>
      </FixedHeightScrollView>
      <SubmitButton isLoading={isSaving} onPress={() => save(values)} />
    </View>
  );
}
