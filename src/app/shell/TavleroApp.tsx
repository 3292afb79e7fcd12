import { useEffect } from 'react';
import { Platform, View, type ViewStyle } from 'react-native';
import { ProductOptionsModal } from '@/features/cart/components/ProductOptionsModal';
import { loadFonts } from '@/theme/fonts';
import { LaterPage } from '../navigation/RouteRenderer';
import { launchTimes } from '../start/launchTimes';
import { mainStyles } from './mainStyles';
import { RootNavigator } from './RootNavigator';

/** What the launch picture doesn't need and the pages after it do. */
function loadRest() {
  void LaterPage.preload();
  if (Platform.OS === 'web') void loadFonts();
}

/** Everything that a guest sees. */
export function TavleroApp() {
  const background: ViewStyle = {
    flex: 1,
    backgroundColor: mainStyles.stylizeConst('COLOR_APP_BACKGROUND') as string,
  };
  useEffect(() => {
    const timer = setTimeout(loadRest, launchTimes.drawn);
    return () => clearTimeout(timer);
  }, []);
  return (
    <View style={background}>
      <RootNavigator />
      <ProductOptionsModal />
    </View>
  );
}
