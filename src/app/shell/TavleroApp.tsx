import { useEffect } from 'react';
import { Platform, View, type ViewStyle } from 'react-native';
import { loadFonts } from '@/theme/fonts';
import { Later } from '../secondScript/Later';
import { loadSecondScript } from '../secondScript/loadSecondScript';
import { launchTimes } from '../start/launchTimes';
import { mainStyles } from './mainStyles';
import { RootNavigator } from './RootNavigator';

/** What the launch picture doesn't need and the pages after it do. */
function loadRest() {
  void loadSecondScript();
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
      <Later piece="ProductOptionsModal" />
    </View>
  );
}
