import { useBackOnline } from '@/platform/connectivity/useBackOnline';
import { IconButton, type IconButtonProps } from './IconButton';

type RetryButtonProps = Omit<IconButtonProps, 'onPress'> & { onPress: () => void };

/** Stands in place of data that are missing. They are asked for again by a press, and once the phone is back online. */
export function RetryButton(props: RetryButtonProps) {
  useBackOnline(props.onPress);
  return <IconButton {...props} />;
}
