import { config } from '@/core/config/config';
import type { RouteTitle } from '@/core/navigation/_navPages';
import type { ScreenProps } from '@/core/navigation/Navigator';
import { routeTo } from '@/core/navigation/routeTo';
import { useAppSelector } from '@/core/state/hooks';
import { texts } from '@/core/texts/texts';
import { selectEmailVerified } from '@/features/account/state/profileSelectors';
import { iconsOf } from '@/theme/iconsOf';
import { Icon } from '@/ui/icons/Icon';
import { Text } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import { stylize, stylizeConst } from './unsignedBarStyles';

const VISIBLE_ON_PAGES: RouteTitle[] = ['EventsPage'];

/** Invites a guest without a verified address to sign in. */
export function UnsignedBar({ route, navigator }: Pick<ScreenProps, 'route' | 'navigator'>) {
  const emailVerified = useAppSelector(selectEmailVerified);
  if (!config.unsignedBarAvailable || emailVerified || !VISIBLE_ON_PAGES.includes(route.title)) return null;
  return (
    <Touchable
      style={stylize('unsignedBarContainer')}
      onPress={() => navigator.push(routeTo('UserProfileContainer'))}
    >
      <Text style={stylize('unsignedBarText')}>{texts.signInTitle}</Text>
      <Icon {...iconsOf(stylizeConst)('REDIRECT_TO_SIGN_IN_PAGE')} style={stylize('unsignedBarArrowIcon')} />
    </Touchable>
  );
}
