/*
 * Draws a row of round buttons for an event or a venue, leaving out those that have nothing to
 * open. The star is there in any case and reports its state as a checkbox. Profile buttons come
 * from a table that ties a field of the record to a pair of links, and a press hands both links to
 * `openApp`. Looks come from theme keys put together from the icon's name.
 */
import { Platform, View } from 'react-native';
import type { DataSourceRecord } from '@/api/records';
import { constants } from '@/core/helpers/constants';
import { texts } from '@/core/texts/texts';
import { IconButton, type IconButtonProps } from '@/ui/buttons/IconButton';
import { IconLibs } from '@/ui/icons/IconLibs';
import { openApp } from '../navigation/openApp';
import { stylize, stylizeConst } from './mainPageStyles';

type EventIconsRowProps = {
  event: DataSourceRecord;
  /**
   * Required, yet reachable only when the event has an `eventInformationUrl`, since the button is
   * not drawn without one.
   */
  openInfo: () => void;
  /** Only where there is a place to show. */
  openMap?: () => void;
  star: () => void;
};

/** Each link ends where the account's id begins. */
const EXTERNAL_LINKS = {
  FACEBOOKMESSENGER: {
    url: constants.facebookMessengerBrowserUrl,
    deepLink: constants.facebookMessengerDeepLink,
  },
  INSTAGRAM: { url: constants.instagramBrowserUrl, deepLink: constants.instagramDeepLink },
  FACEBOOK: {
    url: constants.facebookBrowserUrl,
    deepLink: Platform.OS === 'ios' ? constants.facebookDeepLink : constants.facebookDeepLinkAndroid,
  },
};

/** `logo` serves the brands that name no glyph for it. */
const profiles = [
  { id: 'facebookMessengerId', service: 'FACEBOOKMESSENGER', name: 'Messenger', logo: 'facebook-messenger' },
  { id: 'instagramId', service: 'INSTAGRAM', name: 'Instagram', logo: 'instagram' },
  { id: 'facebookId', service: 'FACEBOOK', name: 'Facebook', logo: 'facebook' },
] as const;

/** What else there is about an event or a venue: its web page, the map, the guest's star and its profiles. */
export function EventIconsRow({ event, openInfo, openMap, star }: EventIconsRowProps) {
  // Turned into a real boolean because `aria-checked` and the choice of glyph both depend on it,
  // and the field may be absent.
  const starred = Boolean(event.starred);
  return (
    <View style={stylize('eventImageIconsContainer')}>
      {event.eventInformationUrl ? (
        <RoundIconButton icon="INFO" aria-label={texts.eventInfoPageTitle} onPress={openInfo} />
      ) : null}
      {openMap && <RoundIconButton icon="MAP" aria-label={texts.openMap} onPress={openMap} />}
      <RoundIconButton
        icon="STAR"
        glyph={starred ? 'STAR' : 'NO_STAR'}
        role="checkbox"
        aria-checked={starred}
        aria-label={texts.starButton}
        onPress={star}
      />
      {profiles.map(({ id, service, name, logo }) => {
        // The account's id is appended to both links: a link ending in "profile/" and the account
        // "42" give "profile/42". A missing or empty id draws no button.
        const { url, deepLink } = EXTERNAL_LINKS[service];
        const account = event[id];
        return account ? (
          <RoundIconButton
            key={id}
            icon={service}
            logo={logo}
            aria-label={name}
            onPress={() => openApp(deepLink + account, url + account)}
          />
        ) : null;
      })}
    </View>
  );
}

/** `icon` is the middle part of its keys in the theme. */
function RoundIconButton({
  icon,
  glyph = icon,
  logo,
  ...button
}: Omit<IconButtonProps, 'lib' | 'name'> & { icon: string; glyph?: string; logo?: string }) {
  // For an event without a star, `icon` is STAR and `glyph` is NO_STAR: the name is read from
  // ICON_EVENT_NO_STAR_NAME, but the library, size and colour still from the STAR keys. A brand
  // without its own size or colour borrows the star's. The button's props are spread last, so a
  // caller's size, colour or style wins over the theme's.
  return (
    <View style={stylize('eventImageIcon')}>
      <IconButton
        lib={stylizeConst(`ICON_EVENT_${icon}_LIBRARY`) ?? IconLibs.MaterialCommunityIcon}
        name={stylizeConst(`ICON_EVENT_${glyph}_NAME`) ?? logo}
        size={stylizeConst(`SIZE_EVENT_${icon}_ICON`) ?? stylizeConst('SIZE_EVENT_STAR_ICON')}
        color={stylizeConst(`COLOR_EVENT_${icon}_ICON`) ?? stylizeConst('COLOR_EVENT_STAR_ICON')}
        style={stylize('mainPageImageIcons')}
        {...button}
      />
    </View>
  );
}
