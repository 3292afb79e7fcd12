import { act, renderHook } from '@testing-library/react-native';
import { nativeDriver } from '@/ui/animationDriver';
import * as phone from './useLaunchAnimation';
import * as browser from './useLaunchAnimation.web';

it.each(Object.entries({ phone, browser }))(
  'leaves the launch picture to the first page on a %s with less motion',
  (_, { useLaunchAnimation }) => {
    Object.assign(nativeDriver, { useNativeDriver: false, delay: 0, duration: 0 });
    const { result } = renderHook(() => useLaunchAnimation());
    act(() => void result.current.open());
    const styles = () => JSON.stringify([result.current.logoStyle, result.current.backgroundStyle]);
    const opened = styles();
    act(() => void result.current.close());
    expect(styles()).toBe(opened);
  },
);
