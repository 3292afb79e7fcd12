import { useImperativeHandle, useRef, type Ref } from 'react';
import { ScrollView, View } from 'react-native';
import { texts } from '@/core/texts/texts';
import { Text } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import { MenuButton } from './MenuButton';
import { stylize, stylizeConst, TAB_MARGIN } from './startPageStyles';

export type StartPageTabBarHandle = { scrollToTab: (tab: number) => void };

type StartPageTabBarProps = {
  onMenuPress: () => void;
  selectedPage: number;
  setPage: (page: number) => void;
  ref?: Ref<StartPageTabBarHandle>;
};

/** The drawer's button and the tabs, which scroll where they don't fit. */
export function StartPageTabBar({ onMenuPress, selectedPage, setPage, ref }: StartPageTabBarProps) {
  const strip = useRef<ScrollView>(null);
  const places = useRef<number[]>([]);

  const scrollToTab = (tab: number) => {
    const place = places.current[tab];
    if (place !== undefined) strip.current?.scrollTo({ x: place - TAB_MARGIN, animated: true });
  };
  useImperativeHandle(ref, () => ({ scrollToTab }));

  const tabs = [
    texts.frontPageTabName,
    texts.restaurantsPageTabName,
    texts.benefitsPageTabName,
    texts.eventsPageTabName,
  ];
  return (
    <View style={stylize('tabBar')}>
      <MenuButton stylizeConst={stylizeConst} style={stylize('menuButton')} onPress={onMenuPress} />
      <ScrollView
        ref={strip}
        horizontal
        showsHorizontalScrollIndicator={false}
        role="tablist"
        style={stylize('tabStrip')}
      >
        {tabs.map((name, tab) => (
          <Touchable
            key={tab}
            role="tab"
            aria-selected={tab === selectedPage}
            style={[stylize('tab'), tab === selectedPage && stylize('selectedTab')]}
            onLayout={({ nativeEvent }) => {
              places.current[tab] = nativeEvent.layout.x;
              if (tab === selectedPage) scrollToTab(tab);
            }}
            onPress={() => setPage(tab)}
          >
            <Text style={stylize('tabText')}>{name}</Text>
          </Touchable>
        ))}
      </ScrollView>
    </View>
  );
}
