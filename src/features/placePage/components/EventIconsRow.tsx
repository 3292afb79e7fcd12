import { Platform, View } from 'react-native';
import type { DataSourceRecord } from '@/api/records';
import { constants } from '@/core/helpers/constants';
import { texts } from '@/core/texts/texts';
import { stylize, stylizeConst } from './mainPageStyles';
import { IconButton, type IconButtonProps } from '@/ui/IconButton';
import { openApp } from '../navigation/openApp';

type EventIconsRowProps = {
  event: DataSourceRecord;
  openInfo: () => void;
  /** Only where there is a place to show. */
  openMap?: () => void;
  star: () => void;
};

/** Each link ends where the account's id begins. */
const profiles = [
  {
    id: 'facebookMessengerId',
    icon: 'FACEBOOKMESSENGER',
    name: 'Messenger',
    url: constants.facebookMessengerBrowserUrl,
    deepLink: constants.facebookMessengerDeepLink,
  },
  {
    id: 'instagramId',
    icon: 'INSTAGRAM',
    name: 'Instagram',
    url: constants.instagramBrowserUrl,
    deepLink: constants.instagramDeepLink,
  },
  {
    id: 'facebookId',
    icon: 'FACEBOOK',
    name: 'Facebook',
    url: constants.facebookBrowserUrl,
    deepLink: Platform.OS === 'ios' ? constants.facebookDeepLink : constants.facebookDeepLinkAndroid,
  },
] as const;

/** What else there is about an event or a venue: its web page, the map, the guest's star and its profiles. */
export function EventIconsRow({ event, openInfo, openMap, star }: EventIconsRowProps) {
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
      {profiles.map(({ id, icon, name, url, deepLink }) => {
        const account = event[id];
        return account ? (
          <RoundIconButton
            key={id}
            icon={icon}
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
  ...button
}: Omit<IconButtonProps, 'lib' | 'name'> & { icon: string; glyph?: string }) {
  return (
    <View style={stylize('eventImageIcon')}>
      <IconButton
        lib={stylizeConst(`ICON_EVENT_${icon}_LIBRARY`)}
        name={stylizeConst(`ICON_EVENT_${glyph}_NAME`)}
        size={stylizeConst(`SIZE_EVENT_${icon}_ICON`)}
        color={stylizeConst(`COLOR_EVENT_${icon}_ICON`)}
        style={stylize('mainPageImageIcons')}
        {...button}
      />
    </View>
  );
}
