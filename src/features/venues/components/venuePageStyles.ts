import { Platform } from 'react-native';
import { windowSize } from '@/platform/windowSize/windowSize';
import { baseStyles } from '@/theme/baseStyles';
import { iconsOf } from '@/theme/iconsOf';
import { styleModule, type Style } from '@/theme/styleModule';

/** The venue's page with its blocks, and its gallery. */
export const { stylize, stylizeConst } = styleModule('VenueMainPage', theme => {
  const base = baseStyles();
  const side = theme<number>('MARGIN_X_CONTENT');
  const link: Style = { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start' };
  const title: Style = {
    ...theme.text('LONG_DESCR_TITLE'),
    marginTop: theme('MARGIN_TOP_LONG_DESCR_TITLE'),
    marginBottom: theme('MARGIN_BOTTOM_LONG_DESCR_TITLE'),
  };
  const platform = Platform.OS === 'ios' ? 'IOS' : 'ANDROID';
  const spinner = theme.size(['SPINNER_SIZE'], size => size);
  const thumbnail = theme.size(['HEIGHT_GALLERY_PREVIEW'], height => height);

  return {
    page: { flex: 1, backgroundColor: theme('BG_COLOR_PAGE') },
    block: { paddingHorizontal: side },
    title,
    headerContent: {
      flexGrow: 1,
      justifyContent: theme('ALIGN_Y_IMAGE_CONTENT'),
      padding: theme('PADDING_COEFFICIENT_EVENT_IMAGE'),
      paddingTop: theme('PADDING_TOP_TO_AVOID_NAV_BAR'),
    },

    featureListItem: {
      borderBottomWidth: theme('BORDER_BOTTOM_WIDTH_FEATURE_LIST_ITEM'),
      borderBottomColor: theme('BORDER_BOTTOM_COLOR_FEATURE_LIST_ITEM'),
    },
    featureListItemTitle: theme.textOver(base.textListItemTitle, 'FEATURE_LIST_TITLE'),
    featureListItemDescription: theme.textOver(base.textListItemText, 'FEATURE_LIST_TEXT'),

    longDescription: {
      ...theme.text('LONG_DESCR_TEXT'),
      paddingBottom: theme('PADDING_BOTTOM_LONG_DESCR'),
    },

    address: { backgroundColor: theme('BG_COLOR_VENUE_ADDRESS') },
    addressContent: { paddingHorizontal: side },
    // A tilted band leaves room above its content by itself.
    straightAddress: { paddingTop: title.marginTop },
    addressTitle: { ...theme.text('ADDRESS_TITLE'), marginBottom: 10 },
    addressText: theme.text('ADDRESS_TEXT'),
    mapLink: { ...link, marginVertical: theme('MARGIN_BOTTOM_OPEN_MAP_LINK') },
    mapLinkText: theme.text('OPEN_MAP_LINK'),
    mapLinkIcon: { marginLeft: theme('ICON_ARROW_MARGIN_L') },

    scheduleRow: { flexDirection: 'row', paddingVertical: theme('MARGIN_BOTTOM_EVENT_LINK') },
    scheduleDate: { ...theme.text('VENUE_EVENT_DATE'), marginRight: 12 },
    scheduleName: { ...theme.text('VENUE_EVENT_DATE'), flex: 1 },
    link: { ...link, marginTop: 12 },
    pictureLink: { ...link, marginTop: 12, marginBottom: theme('MARGIN_BOTTOM_GALLERY_LINK') },
    linkText: theme.text('OPEN_EVENTS_LINK'),
    // On a picture, in the colour of the title there.
    pictureLinkText: { ...theme.text('OPEN_EVENTS_LINK'), color: theme('COLOR_GALLERY_TITLE') },
    linkIcon: { marginLeft: theme('ICON_EVENTS_ARROW_MARGIN_L') },

    contact: { marginVertical: theme('MARGIN_Y_VENUE_CONTACT_ITEM') },
    contacts: { paddingHorizontal: side, paddingBottom: title.marginBottom },
    contactTitle: theme.text('VENUE_CONTACT_TITLE'),
    contactText: theme.text('VENUE_CONTACT_TEXT'),
    contactLink: { ...link, paddingVertical: theme('MARGIN_Y_VENUE_CONTACT_ITEM') },
    contactIcon: { marginRight: theme('MARGIN_RIGHT_VENUE_CONTACT_LINK') },

    gallery: { height: theme.size(['HEIGHT_VENUE_GALLERY_BLOCK'], height => height) },
    galleryContent: { flexGrow: 1, justifyContent: 'center', paddingHorizontal: side },
    galleryTitle: theme.text('GALLERY_TITLE'),

    loader: {
      position: 'absolute',
      top: theme.size([`SPINNER_${platform}_TOP_PADDING`], padding => padding),
      right: theme.size([`SPINNER_${platform}_RIGHT_PADDING`], padding => padding),
      width: spinner,
      height: spinner,
      borderRadius: spinner && spinner / 2,
      backgroundColor: theme('SPINNER_BACKGROUND_COLOR'),
    },
    // The iOS spinner stands a little off its middle.
    spinner: {
      flex: 1,
      ...(platform === 'IOS' && spinner && { paddingTop: spinner / 20, paddingLeft: spinner / 20 }),
    },

    mainImage: {
      flex: 1,
      width: windowSize.get().width,
      justifyContent: 'flex-end',
      alignItems: 'center',
      padding: 10,
    },
    venueGalleryTitle: { ...base.textPageContent, textAlign: 'center' },
    venueGalleryPreview: { flexGrow: 0, height: thumbnail },
    imagePreview: { width: thumbnail, height: thumbnail && thumbnail - 10, margin: 5 },
  };
});

export const venueIcon = iconsOf(stylizeConst);
