import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native';
import { texts } from '@/core/texts/texts';

/** The platform's activity indicator, with a name for screen readers. */
export function Spinner(props: ActivityIndicatorProps) {
  return (
    <ActivityIndicator
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={texts.stillLoadingFeature}
      {...props}
    />
  );
}
