/*
 * Draws the empty page's message in the brand's error style.
 */
import { Text } from '../Text';
import { stylize } from './emptyPageStyles';

export function EmptyPageText({ text }: { text: string }) {
  return <Text style={stylize('emptyErrorText')}>{text}</Text>;
}
