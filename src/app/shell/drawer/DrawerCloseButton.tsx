import { texts } from '@/core/texts/texts';
import { IconButton } from '@/ui/buttons/IconButton';
import { drawerIcon, stylize } from './drawerStyles';

export function DrawerCloseButton({ closeDrawer }: { closeDrawer: () => void }) {
  return (
    <IconButton
      {...drawerIcon('CLOSE')}
      aria-label={texts.closeButton}
      hitSlop={10}
      style={stylize('closeDrawerButton')}
      onPress={closeDrawer}
    />
  );
}
