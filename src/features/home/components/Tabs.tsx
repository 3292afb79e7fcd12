import { View, type StyleProp, type ViewStyle } from 'react-native';
import type { Style } from '@/theme/styleModule';
import { Text } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';

type TabsProps = {
  names: string[];
  selected: number;
  onPress: (tab: number) => void;
  stylize: (name: 'tab' | 'selectedTab' | 'tabText') => StyleProp<Style>;
  style: StyleProp<ViewStyle>;
};

/** Tabs that stand still in their bar, in the look of their start page. */
export function Tabs({ names, selected, onPress, stylize, style }: TabsProps) {
  return (
    <View role="tablist" style={style}>
      {names.map((name, tab) => (
        <Touchable
          key={tab}
          role="tab"
          aria-selected={tab === selected}
          style={[stylize('tab'), tab === selected && stylize('selectedTab')]}
          onPress={() => onPress(tab)}
        >
          <Text numberOfLines={1} style={stylize('tabText')}>
            {name}
          </Text>
        </Touchable>
      ))}
    </View>
  );
}
