import { View } from 'react-native';
import { texts } from '@/core/texts/texts';
import { iconsOf } from '@/theme/iconsOf';
import type { Style, StylizeConst } from '@/theme/styleModule';
import { RetryButton } from '@/ui/buttons/RetryButton';
import { Text } from '@/ui/Text';

type ReloadViewProps = {
  text: string;
  onReload: () => void;
  /** The style module of the page that it stands on. */
  look: {
    stylize: (key: 'errorPage' | 'reloadButton' | 'errorText') => Style;
    stylizeConst: StylizeConst;
  };
};

export const ReloadView = ({ text, onReload, look }: ReloadViewProps) => (
  <View style={look.stylize('errorPage')}>
    <RetryButton
      aria-label={texts.tryAgainButton}
      {...iconsOf(look.stylizeConst)('OPENING_GOAL_ERROR')}
      style={look.stylize('reloadButton')}
      onPress={onReload}
    />
    <Text style={look.stylize('errorText')}>{text}</Text>
  </View>
);
