/*
 * Builds the styles of a venue's page: its header, features, description, address, schedule,
 * contacts and gallery. Most texts start from a base style and lay the venue theme's text style
 * over it, so the order of the spreads decides which value wins. Side padding, links and titles
 * are defined once at the top and shared by the blocks.
 */
import { windowSize } from '@/platform/windowSize/windowSize';
import { baseStyles } from '@/theme/baseStyles';
import { styleModule, type Style } from '@/theme/styleModule';

/** The venue's page with its blocks, and its gallery. */
export const { stylize, stylizeConst } = styleModule('VenueMainPage', theme => {
  const base = baseStyles();
  // Shared by the plain blocks, the address and the gallery, so that their contents line up along
  // the same edge.
  const side = theme<number>('MARGIN_X_CONTENT');
  // `alignSelf` keeps a link as wide as its text and icon; stretched, it would react to presses
  // across the whole row.
  const link: Style = { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start' };
  // The margins come last and so win over any that the two text styles bring along.
  const title: Style = {
    ...base.text,
    ...theme.text('LONG_DESCR_TITLE'),
    marginTop: theme('MARGIN_TOP_LONG_DESCR_TITLE'),
    marginBottom: theme('MARGIN_BOTTOM_LONG_DESCR_TITLE'),
  };
  // Both the height of the preview strip and the base of each picture's size. At 100, a picture is
  // 90 high with a margin of 5 above and below, which fills the strip exactly; with its side
  // margins it takes up 110 of the width. Without a size, `thumbnail &&` passes the missing value
  // on instead of computing NaN.
  const thumbnail = theme.size(['HEIGHT_GALLERY_PREVIEW'], height => height);

  // Within an entry, later spreads and properties override earlier ones, so base styles have to
  // stay in front. The loader's radius is half its size, which makes it a circle: a size of 40
  // gives a radius of 20. `mainImage` takes the window's width as it is when these styles are
  // built.
  return {
    page: { flex: 1, backgroundColor: theme('BG_COLOR_PAGE') },
    block: { paddingHorizontal: side },
    title,
    headerContent: {
      justifyContent: theme('ALIGN_Y_IMAGE_CONTENT'),
      padding: theme('PADDING_COEFFICIENT_EVENT_IMAGE'),
      paddingTop: theme('PADDING_TOP_TO_AVOID_NAV_BAR'),
    },

    featureListItem: {
      borderBottomWidth: theme('BORDER_BOTTOM_WIDTH_FEATURE_LIST_ITEM'),
      borderBottomColor: theme('BORDER_BOTTOM_COLOR_FEATURE_LIST_ITEM'),
    },
    featureListItemTitle: { ...base.textListItemTitle, fontFamily: theme('FONT_FAMILY_FEATURE_LIST_TITLE') },
    featureListItemDescription: {
      ...base.textListItemText,
      fontFamily: theme('FONT_FAMILY_FEATURE_LIST_TEXT'),
    },

    longDescription: {
      ...base.text,
      ...theme.text('LONG_DESCR_TEXT'),
      paddingBottom: theme('PADDING_BOTTOM_LONG_DESCR'),
    },

    address: { backgroundColor: theme('BG_COLOR_VENUE_ADDRESS') },
    addressContent: { paddingHorizontal: side },
    addressTitle: { ...base.text, ...theme.text('ADDRESS_TITLE'), marginBottom: 10 },
    addressText: { ...base.text, ...theme.text('ADDRESS_TEXT') },
    mapLink: { ...link, marginVertical: theme('MARGIN_BOTTOM_OPEN_MAP_LINK') },
    mapLinkText: { ...base.textLink, ...theme.text('OPEN_MAP_LINK') },
    mapLinkIcon: { marginLeft: theme('ICON_ARROW_MARGIN_L') },

    scheduleRow: { flexDirection: 'row', paddingVertical: theme('MARGIN_BOTTOM_EVENT_LINK') },
    scheduleDate: { ...base.text, ...theme.text('VENUE_EVENT_DATE'), marginRight: 12 },
    scheduleName: { ...base.text, ...theme.text('VENUE_EVENT_DATE'), flex: 1 },
    link: { ...link, marginTop: 12 },
    linkText: { ...base.textLink, ...theme.text('OPEN_EVENTS_LINK') },
    linkIcon: { marginLeft: theme('ICON_EVENTS_ARROW_MARGIN_L') },

    contact: { marginVertical: theme('MARGIN_Y_VENUE_CONTACT_ITEM') },
    contactTitle: { ...base.text, ...theme.text('VENUE_CONTACT_TITLE') },
    contactText: { ...base.text, ...theme.text('VENUE_CONTACT_TEXT') },
    contactLink: { ...link, paddingVertical: theme('MARGIN_Y_VENUE_CONTACT_ITEM') },
    contactIcon: { marginRight: theme('MARGIN_RIGHT_VENUE_CONTACT_LINK') },

    gallery: { height: theme.size(['HEIGHT_VENUE_GALLERY_BLOCK'], height => height) },
    galleryContent: { flex: 1, justifyContent: 'center', paddingHorizontal: side },
    galleryTitle: { ...base.text, ...theme.text('GALLERY_TITLE') },

    loader: {
      position: 'absolute',
      top: 0,
      right: 0,
      width: theme.size(['SPINNER_SIZE'], size => size),
      height: theme.size(['SPINNER_SIZE'], size => size),
      borderRadius: theme.size(['SPINNER_SIZE'], size => size / 2),
      backgroundColor: theme('SPINNER_BACKGROUND_COLOR'),
    },

    mainImage: { flex: 1, width: windowSize.get().width, justifyContent: 'flex-end', alignItems: 'center', padding: 10 },
    venueGalleryTitle: { ...base.textPageContent, textAlign: 'center' },
    venueGalleryPreview: { flexGrow: 0, height: thumbnail },
    imagePreview: { width: thumbnail, height: thumbnail && thumbnail - 10, margin: 5 },
  };
});
