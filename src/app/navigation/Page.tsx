import type { ScreenProps } from '@/core/navigation/Navigator';
import { AppToolbar } from '@/ui/toolbar/AppToolbar';
import { findScreen } from './pageRegistry';

/** A route's screen. The page of a feature that this version doesn't know is empty: at least it can be left. */
export function Page(props: ScreenProps) {
  const { route } = props;
  const Screen = findScreen(route);
  if (Screen) return <Screen {...route.pageProps} {...props} />;
  return !route.defaultToolbar && <AppToolbar {...props} title={route.navTitle} />;
}
