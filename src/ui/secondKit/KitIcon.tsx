import { Icon, type IconProps } from '../Icon';

export function KitIcon(props: IconProps) {
  return <Icon testID="tavleroIcon-testID" {...props} />;
}
