import { useContext } from 'react';
import { Platform, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { Loader } from '@/ui/loaders/Loader';
import { stylize, stylizeConst } from './venuePageStyles';

/** The brands' values for iOS count a status bar without a notch in. */
const countedIn = Platform.OS === 'ios' ? 20 : 0;

/** In the page's upper corner, below the status bar, while the venue is on its way. */
export function VenueLoader() {
  const top = useContext(SafeAreaInsetsContext)?.top ?? 0;
  return (
    <View style={[stylize('loader'), { marginTop: Math.max(0, top - countedIn) }]}>
      <Loader color={stylizeConst('SPINNER_COLOR')} style={stylize('spinner')} />
    </View>
  );
}
