/*
 * Finds the picture's own image by `resizeMethod`, which the placeholder's image lacks, and
 * expects the very same source object there.
 */
import { render, screen } from '@testing-library/react-native';
import { Picture } from './Picture';

it('has a picture from the web decoded at the size of its box', () => {
  const source = { uri: 'https://venue.test/huge.jpg' };
  render(<Picture source={source} placeholder={1} />);
  expect(screen.UNSAFE_getByProps({ resizeMethod: 'resize' }).props.source).toBe(source);
});
