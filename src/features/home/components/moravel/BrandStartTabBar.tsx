import { View } from 'react-native';
import { texts } from '@/core/texts/texts';
import { MenuButton } from '../MenuButton';
import { Tabs } from '../Tabs';
import { stylize, stylizeConst } from './moravelStyles';

type BrandStartTabBarProps = {
  page: number;
  onTabPress: (page: number) => void;
  onMenuIconPress: () => void;
};

export function BrandStartTabBar({ page, onTabPress, onMenuIconPress }: BrandStartTabBarProps) {
  return (
    <View style={stylize('tabBar')}>
      <MenuButton stylizeConst={stylizeConst} style={stylize('menuButton')} onPress={onMenuIconPress} />
      <Tabs
        names={[texts.frontPageTabName, texts.shops]}
        selected={page}
        onPress={onTabPress}
        stylize={stylize}
        style={stylize('tabs')}
      />
    </View>
  );
}
