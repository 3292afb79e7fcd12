/*
 * Feeds one style recipe from two themes. `styleModule` runs it for the save button, while
 * `kitLinkText` runs it with the section that `KitThemeStore` holds at the time of the call, so it
 * must be called while drawing and not kept from module load.
 */
import { baseStyles } from '@/theme/baseStyles';
import { registerStyles, styleModule, type Style } from '@/theme/styleModule';
import { themeOf, type Theme } from '@/theme/theme';
import type { ResolvedSection } from '@/theme/ThemeManager';
import { KitThemeStore } from './KitThemeStore';

/**
 * Takes the theme as an argument so that both sources can use it. The base font steps in only
 * where `FONT_FAMILY` is null or undefined.
 */
const buttonStyles = (theme: Theme) =>
  ({
    saveButton: {
      alignItems: 'center',
      justifyContent: 'center',
      height: theme('HEIGHT'),
      backgroundColor: theme('BACKGROUND_COLOR'),
    },
    saveButtonText: {
      color: theme('COLOR'),
      fontSize: theme('FONT_SIZE'),
      fontWeight: theme('FONT_WEIGHT'),
      fontFamily: theme('FONT_FAMILY') ?? baseStyles().text.fontFamily,
      marginRight: 7,
    },
    saveButtonContent: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
    disabledButtonStyle: { backgroundColor: theme('COLOR_DISABLED') },
    linkText: theme.text('LINK'),
  }) satisfies Record<string, Style>;

/** The save button takes the brand's theme … */
export const { stylize, stylizeConst } = styleModule('UI_Buttons', buttonStyles);

/** … and the link the kit's own. */
export const kitLinkText = () =>
  registerStyles(
    buttonStyles(themeOf('UI_Buttons', KitThemeStore.getThemeSection('UI_Buttons') as ResolvedSection)),
  ).linkText;
