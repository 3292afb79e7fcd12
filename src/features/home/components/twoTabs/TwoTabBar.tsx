import { View } from 'react-native';
import { texts } from '@/core/texts/texts';
import { MenuButton } from '../MenuButton';
import { Tabs } from '../Tabs';
import { stylize, stylizeConst } from './twoTabStyles';

type TwoTabBarProps = {
  visible: boolean;
  selectedPage: number;
  setPage: (page: number) => void;
  onMenuPress: () => void;
};

export function TwoTabBar({ visible, selectedPage, setPage, onMenuPress }: TwoTabBarProps) {
  if (!visible) return null;
  return (
    <View style={stylize('tabBar')}>
      <MenuButton stylizeConst={stylizeConst} style={stylize('menuButton')} onPress={onMenuPress} />
      <Tabs
        names={[texts.eventsPageTabName, texts.restaurantsPageTabName]}
        selected={selectedPage}
        onPress={setPage}
        stylize={stylize}
        style={stylize('tabs')}
      />
    </View>
  );
}
