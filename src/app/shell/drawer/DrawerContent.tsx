import { useDeferredValue, useState, type ReactNode } from 'react';
import { Platform, ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { openingOnce } from '@/core/navigation/openingOnce';
import { useAppDispatch, useAppSelector } from '@/core/state/hooks';
import { Text } from '@/ui/Text';
import { DrawerCloseButton } from './DrawerCloseButton';
import { DrawerLink } from './DrawerLink';
import { drawerLinks, selectDrawerGuest, type DrawerPage } from './drawerLinks';
import { stylize } from './drawerStyles';
import { DrawerUserImage } from './DrawerUserImage';

/** The menu is closed at nearly all of its changes: the page in front is drawn first, and it follows. */
const AfterThePage = ({ children }: { children: ReactNode }) => useDeferredValue(children, null);

/** The main menu. */
export function DrawerContent({ open, ...page }: DrawerPage & { open: boolean }) {
  const dispatch = useAppDispatch();
  const guest = useAppSelector(selectDrawerGuest);
  const { top, bottom } = useSafeAreaInsets();
  // Browsers fetch the fonts of its icons, which would share the line with what the launch waits for.
  const [isNeeded, setNeeded] = useState(Platform.OS !== 'web');
  if (!isNeeded && (open || page.route.title !== 'LoadingPage')) setNeeded(true);
  if (!isNeeded) return null;

  return (
    <AfterThePage>
      <ScrollView
        style={stylize('drawerContent')}
        contentContainerStyle={{ paddingBottom: bottom }}
        showsVerticalScrollIndicator={false}
      >
        <View style={[stylize('drawerHeaderBlock'), { paddingTop: top }]}>
          <View style={stylize('drawerHeader')}>
            <DrawerCloseButton closeDrawer={page.closeDrawer} />
            <DrawerUserImage imageUrl={guest.profile.imageUrl} />
            <Text style={[stylize('drawerHeaderEmailText'), !!guest.profile.email && stylize('emailPlate')]}>
              {guest.profile.email || ' '}
            </Text>
          </View>
        </View>
        {drawerLinks(guest, { ...page, navigator: openingOnce(page) }, dispatch).map(link => (
          // A second press meets the menu on its way out.
          <DrawerLink key={link.title} link={link} disabled={!open} />
        ))}
      </ScrollView>
    </AfterThePage>
  );
}
