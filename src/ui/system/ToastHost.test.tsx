/*
 * Checks the toast layer on iOS: its accessibility setting, and a toast's way from transparent to
 * removed by a touch.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { toast } from '@/platform/toast/toast';
import { ToastHost } from './ToastHost';

// On other systems this host renders nothing.
beforeEach(() => jest.replaceProperty(Platform, 'OS', 'ios'));

it('leaves the app below the toasts to VoiceOver', () => {
  const layer = render(<ToastHost />).toJSON();
  expect(layer).toMatchObject({ props: { accessibilityContainerViewIsModal: false } });
});

it('fades a toast in, and out at a touch', () => {
  jest.useFakeTimers();
  render(<ToastHost />);
  act(() => toast.show('Tallennettu'));
  expect(screen.getByText('Tallennettu')).not.toBeVisible();
  fireEvent(screen.getByText('Tallennettu'), 'touchEnd');
  // Longer than the 150 ms fade-out, whose end takes the toast off the list.
  act(() => jest.advanceTimersByTime(500));
  expect(screen.queryByText('Tallennettu')).toBeNull();
});
