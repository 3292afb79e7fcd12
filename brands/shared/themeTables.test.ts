/*
 * Checks the brands' theme tables in three ways: by counting their entries, by looking up sample
 * values and by measuring the contrast of texts and icons against their grounds. The counts read
 * the exported tables directly, where references are still objects. The other tests load a theme
 * with `loadTestTheme` and read its sections from `ThemeManager`, which keeps the loaded theme
 * between calls. Each of these tests therefore has to load its brand before it reads a section.
 */
import { loadTestTheme, type TestBrand } from '@/theme/testTheme';
import { ThemeManager } from '@/theme/ThemeManager';
import type { ThemeTable } from '@/theme/themeTable';
import { brandBuild } from '@brands/build/records/Zef';
import { genericTheme } from '@brands/generic/theme/theme';
import { moravelTheme } from '@brands/moravel/theme';
import { tavleroTheme } from '@brands/tavlero/theme/theme';
import { zefTheme } from '@brands/zef/theme';

/**
 * `undefined` has the same effect as calling `loadTestTheme` without an argument: it loads the
 * theme of the build.
 */
const brands: (TestBrand | undefined)[] = ['Tavlero', 'Moravel', 'Zef', undefined];

/** The sections in which every brand has its own look. */
const brandSections = [
  'MAIN',
  'ModalWindow',
  'LoadingPage',
  'EventsPage',
  'MainPage',
  'Drawer',
  'SignUpPage',
  'UserProfilePage',
  'CreditCardPage',
  'TicketsPage',
  'SeatsPage',
  'ProductsPage',
];

/**
 * Returns the number of sections and keys, then of numbers, strings, nulls and objects. For
 * generic the four kinds add up to all keys: 367 + 153 + 2 + 599 = 1121. For tavlero they give
 * 1873 of 1874, because one value is of another type, which only the key total includes.
 */
function count(theme: ThemeTable, names = Object.keys(theme)) {
  // `_version` is a text and not a section, and a listed name that the theme lacks gives
  // undefined. Both drop out here, so a lost section shows as a lower first number.
  const sections = names.flatMap(name => (typeof theme[name] === 'object' ? [theme[name]] : []));
  const values = sections.flatMap(section => Object.values(section));
  // `typeof null` is 'object', so without this check the nulls would be counted among the
  // references.
  const ofType = (type: string) => values.filter(value => value !== null && typeof value === type).length;
  return [
    sections.length,
    values.length,
    ofType('number'),
    ofType('string'),
    values.filter(value => value === null).length,
    ofType('object'),
  ];
}

// The counts are taken while the tests are being collected, before any theme is loaded. A key
// added to or removed from a table changes its row, which has to be updated along with it. The
// build has 7 keys more than zef in the same sections: 5 numbers and 2 texts.
it.each([
  ['generic', count(genericTheme), [25, 1121, 367, 153, 2, 599]],
  ['tavlero', count(tavleroTheme), [46, 1874, 583, 245, 2, 1043]],
  ['zef', count(zefTheme, brandSections), [12, 721, 245, 126, 2, 348]],
  ['moravel', count(moravelTheme, brandSections), [12, 695, 240, 119, 2, 334]],
  ['build', count(brandBuild.buildTheme!, brandSections), [12, 728, 250, 128, 2, 348]],
])('%s has all its sections, keys, numbers, texts, nulls and references', (_brand, found, expected) => {
  expect(found).toEqual(expected);
});

it('shows the look of the build', () => {
  loadTestTheme();
  const main = ThemeManager.getThemeSection();
  expect(Object.keys(main)).toHaveLength(42);
  expect(main).toMatchObject({
    FONT_SIZE_PAGE_ERROR: 16,
    INPUT_HEIGHT_IOS: 50,
    COLOR_STATUS_BAR: '#090520',
    COLOR_SAVE_BUTTON_TEXT: '#090520',
    FONT_LIGHT: 'Akkurat Light',
  });
  expect(ThemeManager.getThemeSection('MainPage').ICON_EVENT_MAP_NAME).toBe('map-marker');
  // A null is a value of its own here and has to come through the manager as null, not as
  // undefined.
  expect(ThemeManager.getThemeSection('EventsPage').FONT_SIZE_EMPTY_EVENTS_ERROR).toBeNull();
  expect(ThemeManager.getThemeSection('FrontPage').RIPPLE_COLOR_FAVORITE_RESTAURANT_BUTTON).toBe(
    'rgba(4, 220, 201, 0.5)',
  );
});

it.each([
  ['Tavlero', 'Drawer', { FONT_SIZE_LINK: 16, FONT_COLOR_LINK: '#f60087' }],
  ['Tavlero', 'ShopInfoPage', { FONT_FAMILY_IMAGE_TITLE: null, FONT_SIZE_IMAGE_TITLE: 26 }],
  ['Tavlero', 'PlayersLineUp', { FONT_WEIGHT_TEAM_NAME: null }],
  ['Moravel', 'Drawer', { FONT_COLOR_LINK: '#000000', COLOR_TOP_BLOCK_BACKGROUND: '#a8da3c' }],
  ['Moravel', 'Select', { FONT_WEIGHT_SELECT_LIST_ITEM_TITLE: '500' }],
  ['Zef', 'MainPage', { ICON_EVENT_MAP_NAME: 'globe' }],
  ['Generic', 'TicketsPage', { FONT_SIZE_TICKET_VIEW_NAME: 30, PADDING_TICKET_VIEW: 10 }],
] as const)('gives %s its own %s', (brand, section, values) => {
  loadTestTheme(brand);
  // Only the listed keys are compared, so the rest of the section can change without touching
  // these rows.
  expect(ThemeManager.getThemeSection(section)).toMatchObject(values);
});

/** Texts and icons, and what they stand on: a colour of their own section, or of another one. */
const legible: [section: string, ground: string, marks: string[], groundSection?: string][] = [
  ['ShoppingCartPage', 'BG_COLOR_MIN_CART_PRODUCTS_COUNT', ['COLOR_MIN_VIEW_PRODUCTS_COUNT_TEXT']],
  [
    'ShoppingCartPage',
    'BG_COLOR_MIN_VIEW_BUY_BUTTON',
    ['COLOR_MIN_VIEW_BUY_BUTTON_TEXT', 'ICON_MIN_VIEW_BUY_ACTION_COLOR'],
  ],
  [
    'ShoppingCartPage',
    'BG_COLOR_CART_SUBMIT_BUTTON',
    ['COLOR_CART_SUBMIT_BUTTON_TEXT', 'ICON_SUBMIT_BUTTON_COLOR'],
  ],
  ['ShoppingCartPage', 'BG_COLOR_PROMO_CODE_MODAL', ['COLOR_PROMO_CODE_INPUT']],
  ['OrderPage', 'BG_COLOR_MIDDLE_INFO_BLOCK_BUTTON', ['COLOR_MIDDLE_INFO_BLOCK_BUTTON_TEXT']],
  [
    'OrderPage',
    'BG_COLOR_READY_ORDER_STATUS_LINE',
    ['COLOR_READY_STATUS_ORDER_ROW', 'ICON_READY_ORDER_ROW_STATUS_COLOR'],
  ],
  [
    'OrderPage',
    'BG_COLOR_MIN_ORDER_STATUS',
    ['COLOR_MIN_STATUS_ITEM_NAME', 'COLOR_READY_ORDER_ANIMATION', 'ICON_READY_ORDER_STATUS_COLOR'],
  ],
  ['OrderPage', 'BG_COLOR_MIN_STATUS_ITEM', ['COLOR_MIN_STATUS_NUMBER']],
  [
    'OrderPage',
    'BG_COLOR_PAGE_CONTAINER',
    ['COLOR_SHOW_ORDER_HISTORY_LINK', 'COLOR_EMAIL_LINK', 'COLOR_CANCEL_ORDER_LINK'],
  ],
  [
    'VenueMainPage',
    'BG_COLOR_VENUE_ADDRESS',
    ['COLOR_ADDRESS_TITLE', 'COLOR_ADDRESS_TEXT', 'COLOR_OPEN_MAP_LINK', 'ICON_ARROW_COLOR'],
  ],
  ['VenueMainPage', 'BG_COLOR_PAGE', ['COLOR_OPEN_EVENTS_LINK']],
  [
    'OpenCloseIndicator',
    'BG_COLOR_VENUE_ADDRESS',
    ['COLOR_TEXT_OPEN_INDICATOR_SINGLE', 'COLOR_TEXT_CLOSE_INDICATOR_SINGLE'],
    'VenueMainPage',
  ],
  ['GoogleMapPage', 'COLOR_PRIMARY', ['COLOR_MAP_LINK'], 'MAIN'],
  ['Select', 'SELECT_ICON_COLOR_SELECTED', ['ICON_CHECKBOX_COLOR']],
  ['OpeningGoal', 'SELECT_ICON_COLOR_SELECTED', ['ICON_CHECKBOX_COLOR']],
  ['OpeningGoal', 'BG_COLOR_OPENING_GOAL_PAGE', ['COLOR_SELECTED_TIME_TEXT']],
  ['OpeningGoal', 'BG_COLOR_PLAYER_DETAIL_STATUS_IMAGE_CIRCLE', ['COLOR_PLAYER_DETAIL_IMAGE_STATUS']],
  [
    'OpeningGoal',
    'BG_COLOR_PLAYER_DETAILS_CONTAINER',
    ['COLOR_PLAYER_DETAIL_IMAGE_NAME', 'ICON_PLAYER_INJURED_COLOR'],
  ],
  ['PlayersLineUp', 'ICON_PLAYER_LINEUP_COLOR', ['COLOR_PLAYER_LINEUP_ICON_TEXT']],
  ['MembershipBuyingPage', 'BG_COLOR_SELECTION_ICON_CONTAINER', ['ICON_SELECTION_COLOR']],
  ['MoravelStartPage', 'COLOR_PAGE_BACKGROUND', ['COLOR_MAIN_PAGE_LIST_MORE_LABEL']],
  ['NetworkErrorPage', 'BG_COLOR_RELOAD_APP_BUTTON', ['COLOR_ERROR_BUTTON_TEXT']],
  ['NewTermsAcceptance', 'BG_COLOR_SUBMIT_BUTTON', ['COLOR_SAVE_BUTTON']],
  ['NewTermsAcceptance', 'BG_COLOR_DISABLED_BUTTON', ['COLOR_DISABLED_SAVE_BUTTON']],
  ['UI_Buttons', 'BACKGROUND_COLOR', ['COLOR', 'ICON_COLOR_SAVE_BUTTON']],
];

it.each(brands)('can be read in the brand %s', brand => {
  loadTestTheme(brand);
  // The ground is looked up in the section of the marks unless the row names another one, as
  // `OpenCloseIndicator` does with `VenueMainPage`.
  const faint = legible.flatMap(([name, ground, marks, groundSection = name]) => {
    const section = ThemeManager.getThemeSection(name);
    const groundColor = ThemeManager.getThemeSection(groundSection)[ground];
    // Written as "not at least 3" because a missing colour makes the contrast NaN, and any
    // comparison with NaN is false. With `< 3` such a mark would pass unnoticed; this way it is
    // reported.
    return marks.filter(mark => !(contrast(section[mark], groundColor) >= 3)).map(mark => `${name}: ${mark}`);
  });
  // Comparing with an empty list makes a failure name all the faint marks of the brand at once.
  expect(faint).toEqual([]);
});

function contrast(...colors: unknown[]) {
  // Sorting by luminance makes the order of the two colours irrelevant. White and black give 1.05
  // / 0.05 = 21, and two equal colours give 1.
  const [dark = 0, light = 0] = colors.map(luminance).sort((a, b) => a - b);
  return (light + 0.05) / (dark + 0.05);
}

/** As the web's accessibility guidelines compute it. */
function luminance(color: unknown) {
  // A short colour is doubled first, so '#abc' is read as 'aa', 'bb', 'cc'. A missing colour
  // becomes the text 'undefined', which has only the pairs 'de' and 'ed', so blue stays NaN and so
  // does the result.
  const digits =
    String(color)
      .replace(/^#(.)(.)(.)$/, '#$1$1$2$2$3$3')
      .match(/[\da-f]{2}/gi) ?? [];
  // Undoes the gamma curve of each channel: '80' is 128 / 255 = 0.502, which becomes about 0.216,
  // while '00' and 'ff' stay 0 and 1.
  const [red = NaN, green = NaN, blue = NaN] = digits
    .map(hex => parseInt(hex, 16) / 255)
    .map(value => (value <= 0.03928 ? value / 12.92 : ((value + 0.055) / 1.055) ** 2.4));
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue;
}
