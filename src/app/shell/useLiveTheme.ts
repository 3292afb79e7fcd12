import { useRef, useState } from 'react';
import { DB_ROUTES, FirebaseDatabase } from '@/core/database/FirebaseDatabase';
import { selectRoute } from '@/core/navigation/routerReducer';
import { setAppThemeVersion } from '@/core/session/appSettingsReducer';
import { useAppStore } from '@/core/state/hooks';
import { fieldsOf } from '@/core/state/maps/fieldsOf';
import { useStoreChange } from '@/core/state/useStoreChange';
import { getUserId, selectEmailVerified } from '@/features/account/state/profileSelectors';
import { logError } from '@/platform/logError';
import type { DatabaseValue } from '@/platform/realtimeDatabase/contract';
import { ThemeManager } from '@/theme/ThemeManager';
import type { ThemeTable } from '@/theme/themeTable';

const selectThemeVersion = fieldsOf('appSettingsReducer')('themeVersion');

/**
 * In design mode the brand's theme lies in the guest's part of the database, where an editor changes it. Gives
 * the version that is shown: what was drawn with another one has to be drawn anew.
 */
export function useLiveTheme() {
  const { getState, dispatch } = useAppStore();
  const [shown, setShown] = useState(() => selectThemeVersion(getState()));
  const listening = useRef(false);

  const listen = () => {
    if (!ThemeManager.designMode || listening.current || !selectEmailVerified(getState())) return;
    listening.current = true;
    const userId = getUserId(getState());
    FirebaseDatabase.listenThemeChanges(userId, DB_ROUTES.theme.version, version => {
      if (version) return void dispatch(setAppThemeVersion(String(version)));
      const theme = ThemeManager.customTheme as DatabaseValue;
      FirebaseDatabase.setUserTheme(userId, DB_ROUTES.theme.styles, theme).catch(error =>
        logError('Theme', error),
      );
    });
  };
  useStoreChange(selectEmailVerified, listen);
  useStoreChange(selectRoute, (_, before) => {
    if (before?.title === 'LoadingPage') listen();
  });

  useStoreChange(selectThemeVersion, version =>
    FirebaseDatabase.getAppTheme(getUserId(getState()), theme => {
      ThemeManager.overrideTheme(theme as Partial<ThemeTable> | null);
      setShown(version);
    }),
  );
  return shown;
}
