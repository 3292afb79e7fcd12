import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import { isOnTop } from '@/core/navigation/isOnTop';
import type { ScreenProps } from '@/core/navigation/Navigator';
import { useHasFocus } from '@/core/navigation/useHasFocus';
import { useAppStore } from '@/core/state/hooks';
import { stylize, stylizeConst } from '@/features/account/components/profile/userProfileStyles';
import { selectUserProfile } from '@/features/account/state/profileSelectors';
import { logError } from '@/platform/logError';
import { Loader } from '@/ui/loaders/Loader';
import { profileRoute } from '../navigation/profileRoute';
import { restorePendingAddress } from '../workers/restorePendingAddress';

/** The way to the profile. It gives its place to the page that it chooses, so that Back leads past it. */
export function UserProfileContainer(page: ScreenProps<'UserProfileContainer'>) {
  const store = useAppStore();
  const hasFocus = useHasFocus();

  const leadOn = useEffectEvent(() => {
    if (!isOnTop(page)) return;
    restorePendingAddress(store).catch(error => logError('Pending address', error));
    page.navigator.replace(profileRoute(selectUserProfile(store.getState())));
  });
  // Once more with the focus: another page may have been opened over it in the same moment.
  useEffect(() => leadOn(), [hasFocus]);

  return (
    <View style={stylize('mainContainer')}>
      <Loader
        size={stylizeConst('SIZE_LOADER_MAIN_CONTAINER')}
        color={stylizeConst('COLOR_LOADER_MAIN_CONTAINER')}
      />
    </View>
  );
}
