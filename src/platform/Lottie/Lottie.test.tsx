/*
 * Checks the defaults handed to the native player and how its end is reported, with a plain
 * element name in the player's place.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Lottie } from './Lottie';

jest.mock('lottie-react-native', () => ({ __esModule: true, default: 'LottieView' }));

it('tells that it has ended, but not that it was stopped', async () => {
  const onFinish = jest.fn();
  render(<Lottie source={{ layers: [] }} onFinish={onFinish} />);
  // The player comes through a dynamic import; this lets it resolve before the query.
  await act(async () => {});
  const { props } = screen.UNSAFE_getByType('LottieView' as never);
  expect(props).toMatchObject({ source: { layers: [] }, autoPlay: true, loop: false });
  props.onAnimationFinish(true);
  expect(onFinish).not.toHaveBeenCalled();
  props.onAnimationFinish(false);
  expect(onFinish).toHaveBeenCalledTimes(1);
});
