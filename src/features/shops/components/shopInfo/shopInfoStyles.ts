/*
 * Makes the styles of the shop info page, its map and the marker on it. Header and map are
 * measured by half the window's height.
 */
import { windowSize } from '@/platform/windowSize/windowSize';
import { baseStyles } from '@/theme/baseStyles';
import { styleModule } from '@/theme/styleModule';

/**
 * Used for the size and for the offsets: the marker moves left by 10 and up by 30, so a new size
 * keeps its foot on the point.
 */
const MARKER = { width: 20, height: 30 };

export const { stylize, stylizeConst } = styleModule('ShopInfoPage', theme => {
  const base = baseStyles();
  // On a window 800 high, the header gets at least 350 and the map's box 400.
  const { height } = windowSize.get();
  return {
    pageContainer: base.fullSize,
    shopInfoScroll: { ...base.fullSize, backgroundColor: '#fff' },
    shopsListNavBar: { position: 'absolute', top: 0, left: 0, right: 0 },
    header: { minHeight: height / 2 - 50, justifyContent: 'flex-end', padding: 20 },
    shopName: theme.text('IMAGE_TITLE'),
    shopDescription: theme.text('IMAGE_DESCRIPTION'),
    longDescriptionText: { ...base.textPageDescription, margin: 12 },
    // A bright accent colour can't be read on the white page.
    webPageLink: {
      ...base.textLink,
      color: base.textPageContent.color,
      textDecorationLine: 'underline',
      margin: 12,
    },
    mapImageContainer: { height: height / 2 },
    mapImage: base.fullSize,
    // Its foot stands on the point.
    mapMarker: {
      ...MARKER,
      position: 'absolute',
      alignItems: 'center',
      marginLeft: -MARKER.width / 2,
      marginTop: -MARKER.height,
    },
  };
});
