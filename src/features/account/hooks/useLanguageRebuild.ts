import { useScreen } from '@/core/navigation/Navigator';
import type { RouteRecord } from '@/core/navigation/RouteRecord';
import { selectAppLanguage } from '@/core/session/appSettingsReducer';
import { useStoreChange } from '@/core/state/useStoreChange';

/** Makes every open page anew when the language changes. By `carry` a page leaves word for its successor. */
export function useLanguageRebuild(carry = (route: RouteRecord) => route) {
  const { navigator } = useScreen();
  useStoreChange(selectAppLanguage, () =>
    navigator.immediatelyResetRouteStack(
      navigator.getCurrentRoutes().map(route => ({ ...carry(route), languageChange: true })),
    ),
  );
}
