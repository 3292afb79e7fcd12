/*
 * Shows either a loader or a button that calls reloadStartData, depending on appStartDataLoading
 * alone. It keeps no state, so the parent must change that flag.
 */
import { View } from 'react-native';
import { texts } from '@/core/texts/texts';
import { Loader } from '@/ui/loaders/Loader';
import { Text } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import { stylize, stylizeConst } from './networkErrorStyles';

type TryAgainButtonProps = { appStartDataLoading: boolean; reloadStartData: () => void; text?: string };

/** Gives its place to a loader while the start data are on their way. */
export function TryAgainButton({ appStartDataLoading, reloadStartData, text }: TryAgainButtonProps) {
  // While loading there is nothing to press, so a second reload can't be started from here.
  if (appStartDataLoading) {
    return (
      <View style={stylize('loaderContainer')}>
        <Loader color={stylizeConst('COLOR_LOADER')} />
      </View>
    );
  }
  // An empty text is kept; only a missing one falls back to the common label.
  return (
    <Touchable
      feedback="ripple"
      pressColor={stylizeConst('RIPPLE_COLOR_NETWORK_ERROR_BUTTON')}
      style={stylize('errorTryAgainButton')}
      onPress={reloadStartData}
    >
      <Text style={stylize('errorTryAgainButtonText')}>{text ?? texts.tryAgainButton}</Text>
    </Touchable>
  );
}
