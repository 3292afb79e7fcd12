import { View } from 'react-native';
import { Icon } from '@/ui/icons/Icon';
import { Text } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import type { DrawerLinkRecord } from './drawerLinks';
import { drawerIcon, stylize, stylizeConst } from './drawerStyles';

type DrawerLinkProps = { link: DrawerLinkRecord; disabled: boolean };

export function DrawerLink({ link: { title, icon, separator, onPress }, disabled }: DrawerLinkProps) {
  return (
    <>
      <Touchable
        feedback="ripple"
        pressColor={stylizeConst('COLOR_LINK_RIPPLE')}
        style={stylize('linkTouchable')}
        disabled={disabled}
        onPress={onPress}
      >
        <Icon {...drawerIcon('LINK')} name={icon} style={stylize('linkIcon')} />
        <Text style={stylize('drawerTouchableItemText')}>{title}</Text>
        <Icon {...drawerIcon('LINK_ACTION')} />
      </Touchable>
      {separator && <View style={stylize('linkSeparator')} />}
    </>
  );
}
