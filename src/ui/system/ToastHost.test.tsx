import { render } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { ToastHost } from './ToastHost';

it('leaves the app below the toasts to VoiceOver', () => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  const layer = render(<ToastHost />).toJSON();
  expect(layer).toMatchObject({ props: { accessibilityContainerViewIsModal: false } });
});
