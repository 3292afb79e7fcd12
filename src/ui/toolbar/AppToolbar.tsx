import { useContext, useState } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { constants } from '@/core/helpers/constants';
import type { BarAction } from '@/core/navigation/barActions';
import type { ScreenProps } from '@/core/navigation/Navigator';
import { ToolbarRulesContext } from '@/core/navigation/ToolbarRules';
import { texts } from '@/core/texts/texts';
import { IconButton } from '../buttons/IconButton';
import { IconLibs } from '../icons/IconLibs';
import { Text } from '../Text';
import { stylize, stylizeConst } from './appToolbarStyles';

type AppToolbarProps = ScreenProps & {
  title?: string;
  style?: StyleProp<ViewStyle>;
  /** A transparent bar without a title, to lie over a picture. */
  mainPage?: boolean;
  /** A transparent bar without actions. */
  eventsPage?: boolean;
  /** A transparent bar with all its parts. */
  sponsorsPage?: boolean;
};

/** The glyphs for the route table's icons, and what screen readers call them. */
const icons: Record<string, { glyph: string; label: () => string }> = {
  [constants.appBarMenuBlackBtn]: { glyph: 'menu', label: () => texts.menuButton },
  [constants.appBarMenuArrowBtn]: { glyph: 'arrow-back', label: () => texts.backButton },
  [constants.appBarShoppingCart]: { glyph: 'shopping-cart', label: () => texts.pageTitle_CartPage },
  [constants.appRefreshOrder]: { glyph: 'refresh', label: () => texts.refreshButton },
  [constants.appBarClearShoppingCart]: { glyph: 'delete', label: () => texts.removeButton },
  [constants.cameraIcon]: { glyph: 'photo-camera', label: () => texts.scan },
  ic_settings: { glyph: 'settings', label: () => texts.settingsPageLink },
};

/** The bar at the top of a page: the way back or the drawer, the page's title, and the route's actions. */
export function AppToolbar({ title, style, mainPage, eventsPage, sponsorsPage, ...page }: AppToolbarProps) {
  const { route } = page;
  const rules = useContext(ToolbarRulesContext);
  const top = useContext(SafeAreaInsetsContext)?.top ?? 0;
  const [actions] = useState(() =>
    typeof route.rightBarIcon === 'function' ? route.rightBarIcon() : (route.rightBarIcon ?? []),
  );
  const transparent = eventsPage || mainPage || sponsorsPage;
  const text = mainPage && !eventsPage ? undefined : title;
  // On a root page the icon opens the drawer: there is none where the drawer is locked.
  const hasNavIcon = route.index !== 0 || route.drawerLockMode !== 'locked-closed';

  return (
    <View
      testID="appBar"
      style={[stylize(transparent ? 'transparentBar' : 'bar'), { paddingTop: top }, style]}
    >
      <View style={stylize('row')}>
        {hasNavIcon && (
          <BarButton
            icon={route.leftBarIcon ?? constants.appBarMenuBlackBtn}
            onPage={transparent}
            onPress={() => rules.onNavIconPress(page)}
          />
        )}
        <Text
          role={text ? 'heading' : undefined}
          numberOfLines={1}
          style={[stylize('title'), hasNavIcon && stylize('titleAfterIcon')]}
        >
          {text}
        </Text>
        {!eventsPage &&
          actions.map(action => (
            <BarButton
              key={action.title}
              icon={action.icon.uri}
              label={nameOf(action)}
              onPage={transparent}
              onPress={() => rules.onAction(page, action)}
            />
          ))}
      </View>
    </View>
  );
}

/** The cart's trash can takes everything, not one thing. */
const nameOf = ({ title }: BarAction) => (title === 'Clear cart' ? texts.clearCartButton : undefined);

type BarButtonProps = {
  icon: string;
  label?: string;
  /** The bar lies over the page. */
  onPage?: boolean;
  onPress: () => void;
};

function BarButton({ icon, label, onPage, onPress }: BarButtonProps) {
  return (
    <IconButton
      aria-label={label ?? icons[icon]?.label() ?? ''}
      lib={IconLibs.MaterialIcon}
      name={icons[icon]?.glyph}
      size={24}
      color={stylizeConst('COLOR_PRIMARY')}
      style={stylize(onPage ? 'buttonOnPage' : 'button')}
      hitSlop={onPage ? 8 : undefined}
      onPress={onPress}
    />
  );
}
