/*
 * Shows a large retry button, or a loader while products are loading, with the same text below
 * either. It keeps no loading state: the parent starts the request in loadProducts and reports on
 * it through productsLoading.
 */
import { View } from 'react-native';
import { constants } from '@/core/helpers/constants';
import { texts } from '@/core/texts/texts';
import type { Style } from '@/theme/styleModule';
import { RetryButton } from '@/ui/buttons/RetryButton';
import { DropIn } from '@/ui/DropIn';
import { IconLibs } from '@/ui/icons/IconLibs';
import { Loader } from '@/ui/loaders/Loader';
import { Text } from '@/ui/Text';
import { stylize } from './shopsListStyles';

/**
 * Without productsLoading the button stays. A textStyle replaces the default style instead of
 * adding to it, so it has to bring its own centring and margin.
 */
type NoShopsViewProps = { loadProducts: () => void; productsLoading?: boolean; textStyle?: Style };

/** In place of a feature's shops, or of a shop's products: offers to ask for them again. */
export function NoShopsView({ loadProducts, productsLoading, textStyle }: NoShopsViewProps) {
  // The loader takes the button's place, so no second request can be started from here meanwhile.
  return (
    <View style={stylize('noShopsContainer')}>
      <DropIn style={stylize('noShopsAnimated')}>
        {productsLoading ? (
          <Loader size="large" style={stylize('noShopsLoader')} />
        ) : (
          <RetryButton
            aria-label={texts.reloadProducts}
            lib={IconLibs.MaterialIcon}
            name="refresh"
            size={100}
            color={constants.defaultBackground}
            onPress={loadProducts}
          />
        )}
        <Text style={textStyle ?? stylize('emptyErrorText')}>{texts.reloadProducts}</Text>
      </DropIn>
    </View>
  );
}
