import { View, type ViewStyle } from 'react-native';
import { ProductOptionsModal } from '@/features/cart/components/ProductOptionsModal';
import { UrlListener } from './listeners/UrlListener';
import { mainStyles } from './mainStyles';
import { RootNavigator } from './RootNavigator';

/** Everything that a guest sees. */
export function TavleroApp() {
  const background: ViewStyle = {
    flex: 1,
    backgroundColor: mainStyles.stylizeConst('COLOR_APP_BACKGROUND') as string,
  };
  return (
    <View style={background}>
      <RootNavigator />
      <ProductOptionsModal />
      <UrlListener />
    </View>
  );
}
