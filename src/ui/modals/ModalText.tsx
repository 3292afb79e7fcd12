/*
 * Draws a window's text in the theme's style, or nothing if it is empty.
 */
import { Text } from '../Text';
import { stylize } from './modalWindowStyles';

export function ModalText({ text }: { text?: string }) {
  return text ? <Text style={stylize('modalDescription')}>{text}</Text> : null;
}
