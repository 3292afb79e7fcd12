import { useAppSelector } from '@/core/state/hooks';
import { useScreen } from './Navigator';
import { selectRoute } from './routerReducer';

/** Whether the component's page is the one that the guest sees. It changes when a transition has ended. */
export function useHasFocus() {
  const { route } = useScreen();
  return useAppSelector(state => selectRoute(state) === route);
}
