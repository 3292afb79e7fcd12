import { useEffect } from 'react';
import { View, type ViewStyle } from 'react-native';
import { ProductOptionsModal } from '@/features/cart/components/ProductOptionsModal';
import { LaterPage } from '../navigation/RouteRenderer';
import { UrlListener } from './listeners/UrlListener';
import { mainStyles } from './mainStyles';
import { RootNavigator } from './RootNavigator';

/** By then the guest sees the launch picture, and nothing happens behind it for a second. */
const LAUNCH_PICTURE_DRAWN = 300;

/** Everything that a guest sees. */
export function TavleroApp() {
  const background: ViewStyle = {
    flex: 1,
    backgroundColor: mainStyles.stylizeConst('COLOR_APP_BACKGROUND') as string,
  };
  useEffect(() => {
    const timer = setTimeout(LaterPage.preload, LAUNCH_PICTURE_DRAWN);
    return () => clearTimeout(timer);
  }, []);
  return (
    <View style={background}>
      <RootNavigator />
      <ProductOptionsModal />
      <UrlListener />
    </View>
  );
}
