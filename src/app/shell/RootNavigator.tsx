import { useCallback, useMemo, useRef, useState } from 'react';
import { Platform, View, type ViewStyle } from 'react-native';
import { Drawer } from 'react-native-drawer-layout';
import { constants } from '@/core/helpers/constants';
import { _navPages } from '@/core/navigation/_navPages';
import type { Navigator } from '@/core/navigation/Navigator';
import type { RouteRecord } from '@/core/navigation/RouteRecord';
import { selectRoute, setRoute } from '@/core/navigation/routerReducer';
import { ToolbarRulesContext } from '@/core/navigation/ToolbarRules';
import { selectPageBlockerShadowVisible } from '@/core/navigation/uiReducer';
import { useAppDispatch, useAppSelector, useAppStore } from '@/core/state/hooks';
import { texts } from '@/core/texts/texts';
import { setProductWithOptions } from '@/features/cart/state/cartActions';
import { selectProductWithOptions } from '@/features/cart/state/cartSelectors';
import { CoverablePage } from '@/platform/CoverablePage/CoverablePage';
import { useEdgeSwipe } from '@/platform/edgeSwipe/edgeSwipe';
import { useSecondTap } from '@/platform/secondTap/secondTap';
import { Loader } from '@/ui/loaders/Loader';
import { PageStack } from '../navigation/PageStack';
import { Later } from '../secondScript/Later';
import { UrlListener } from './listeners/UrlListener';
import { mainStyles } from './mainStyles';
import { JsonLinkHandler } from './overlays/JsonLinkHandler';
import { StatusBand } from './overlays/StatusBand';
import { Scene } from './Scene';
import { toolbarRules } from './toolbar/toolbarRules';
import { useBackKey } from './useBackKey';
import { useLiveTheme } from './useLiveTheme';
import { useSeatPageEntry } from './useSeatPageEntry';
import { useStoreNavigation } from './useStoreNavigation';
import { gateForVerifiedGuests } from './verifiedUserRoutes';

/** In browsers a closed drawer lies beside the page, where the Tab key would still find it. */
const outOfReach = (closed: boolean) =>
  ({ visibility: closed ? 'hidden' : 'visible', transition: 'transform 0.3s, visibility 0.3s' }) as ViewStyle;

/** The pages of the app under one side drawer, whose panel is that of the page in front. */
export function RootNavigator() {
  const store = useAppStore();
  const dispatch = useAppDispatch();
  const [navigator, setNavigator] = useState<Navigator | null>(null);
  const [focused, setFocused] = useState<RouteRecord>(_navPages.LoadingPage);
  const [drawerOpen, setDrawerOpen] = useState(false);
  const blocked = useAppSelector(selectPageBlockerShadowVisible);
  const locked = focused.drawerLockMode === 'locked-closed';

  const focusedRef = useRef(focused);
  const openDrawer = useCallback(() => {
    if (focusedRef.current.drawerLockMode !== 'locked-closed') setDrawerOpen(true);
  }, []);
  const closeDrawer = useCallback(() => setDrawerOpen(false), []);

  const area = useRef<View>(null);
  useEdgeSwipe(area, () => blocked || openDrawer());
  const secondTap = useSecondTap(area, drawerOpen || focused);

  const onWillFocus = (route: RouteRecord) => {
    focusedRef.current = route;
    setFocused(route);
    closeDrawer();
    // Its window lies over all pages, but the question belongs to the one that asked it.
    if (selectProductWithOptions(store.getState())) dispatch(setProductWithOptions(null));
    route.onEnter?.(selectRoute(store.getState()), route);
  };

  const themeVersion = useLiveTheme();
  useStoreNavigation(navigator);
  useSeatPageEntry();
  useBackKey(navigator, drawerOpen ? closeDrawer : null);

  const barRules = useMemo(() => toolbarRules(store), [store]);
  const drawerStyle = [
    {
      width: constants.drawerWidth,
      backgroundColor: mainStyles.stylizeConst<string>('COLOR_APP_BACKGROUND'),
    },
    Platform.OS === 'web' && outOfReach(!drawerOpen),
  ];

  return (
    <View ref={area} style={mainStyles.stylize('navigator')} {...secondTap}>
      <Drawer
        open={drawerOpen}
        onOpen={openDrawer}
        onClose={closeDrawer}
        drawerType="front"
        drawerPosition="left"
        swipeEnabled={!locked && !blocked}
        drawerStyle={drawerStyle}
        overlayAccessibilityLabel={texts.cancel}
        renderDrawerContent={() =>
          navigator && (
            <Later
              key={themeVersion}
              piece="DrawerContent"
              meanwhile={drawerOpen && <Loader />}
              retryWith={drawerOpen}
              open={drawerOpen}
              navigator={navigator}
              route={focused}
              closeDrawer={closeDrawer}
            />
          )
        }
      >
        <CoverablePage covered={drawerOpen || blocked} onEscape={closeDrawer}>
          <ToolbarRulesContext value={barRules}>
            <PageStack
              firstRoute={_navPages.LoadingPage}
              background={mainStyles.stylizeConst<string>('COLOR_APP_BACKGROUND')}
              beforePush={route => gateForVerifiedGuests(route, store.getState())}
              onWillFocus={onWillFocus}
              onDidFocus={route => dispatch(setRoute(route))}
              onNavigator={setNavigator}
              renderPage={(route, pages) => (
                <Scene
                  key={themeVersion}
                  route={route}
                  navigator={pages}
                  openDrawer={openDrawer}
                  closeDrawer={closeDrawer}
                />
              )}
            />
          </ToolbarRulesContext>
        </CoverablePage>
      </Drawer>
      <UrlListener navigator={navigator} />
      <StatusBand key={themeVersion} />
      {navigator && <JsonLinkHandler navigator={navigator} />}
    </View>
  );
}
