/*
 * Draws an icon with a default test id, which props may replace.
 */
import { Icon, type IconProps } from '../icons/Icon';

export function KitIcon(props: IconProps) {
  return <Icon testID="tavleroIcon-testID" {...props} />;
}
