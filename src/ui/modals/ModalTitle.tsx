/*
 * Draws a window's title as a heading for screen readers, or nothing if it is empty.
 */
import { Text } from '../Text';
import { stylize } from './modalWindowStyles';

export function ModalTitle({ title }: { title?: string }) {
  if (!title) return null;
  return (
    <Text role="heading" style={stylize('modalTitle')}>
      {title}
    </Text>
  );
}
