/*
 * Shows one venue and leads on to its map, its information, its gallery and its events. The outer
 * component settles which record to draw, from the route and from the store, and reports a failed
 * load; the inner one draws that record and holds the handlers. The store knows a single current
 * venue while several venue pages can lie on the stack, so the two sources are compared by id. The
 * id of the last marketing window also lives in the store and outlasts this page unless it is
 * cleared.
 */
import { ScrollView, View } from 'react-native';
import type { EventRecord, VenueRecord } from '@/api/records';
import { config } from '@/core/config/config';
import { isOnTop } from '@/core/navigation/isOnTop';
import type { ScreenProps } from '@/core/navigation/Navigator';
import { openingOnce } from '@/core/navigation/openingOnce';
import { routeTo } from '@/core/navigation/routeTo';
import { setStartPageTab } from '@/core/navigation/uiReducer';
import { useAppSelector, useAppStore } from '@/core/state/hooks';
import { useStoreChange } from '@/core/state/useStoreChange';
import { texts } from '@/core/texts/texts';
import { useLoadedEvent } from '@/features/catalogue/hooks/useLoadedEvent';
import { openEventPage } from '@/features/catalogue/navigation/openEventPage';
import { hasPlace } from '@/features/catalogue/rules/hasPlace';
import { useDataSource } from '@/features/dataSource/hooks/useDataSource';
import { EventIconsRow } from '@/features/placePage/components/EventIconsRow';
import { EventImageInfo } from '@/features/placePage/components/EventImageInfo';
import { MarketingPopUp } from '@/features/placePage/components/MarketingPopUp';
import { PageNavBar } from '@/features/placePage/components/PageNavBar';
import { PictureBand } from '@/features/placePage/components/PictureBand';
import { toast } from '@/platform/toast/toast';
import { windowSize } from '@/platform/windowSize/windowSize';
import { Text } from '@/ui/Text';
import { VenueAddress } from '../components/VenueAddress';
import { VenueContacts } from '../components/VenueContacts';
import { VenueFeaturesList } from '../components/VenueFeaturesList';
import { VenueGallery } from '../components/VenueGallery';
import { VenueLoader } from '../components/VenueLoader';
import { stylize, stylizeConst } from '../components/venuePageStyles';
import { VenueSchedule } from '../components/VenueSchedule';
import { setVenueMarketingPopUp, starVenue } from '../state/venuesActions';
import {
  selectVenue,
  selectVenueError,
  selectVenueLoading,
  selectVenueMarketingPopUp,
} from '../state/venuesSelectors';

/** Without `nextVenue` the page shows the current one. */
type VenueRouteParams = { nextVenue?: VenueRecord; prevVenue?: VenueRecord | null };

declare module '@/core/navigation/RouteRecord' {
  // Merges this page's parameters into the shared interface, so that `page.route` is typed by the
  // page's name.
  interface RouteParams {
    ZefVenueMainPage: VenueRouteParams;
  }
}

/** A venue: what it is and where, what it sells, when it is open and what happens there. */
export function ZefVenueMainPage(page: ScreenProps<'ZefVenueMainPage'>) {
  const current = useAppSelector(selectVenue);
  const loading = useAppSelector(selectVenueLoading);
  // The route decides which venue this page is about, and the store only fills in when the route
  // names none. If both have the same id, the store's record is drawn, because loads and stars
  // change that one. Example: with venue a in the route and b in the store, a is drawn from the
  // route; once the store holds a again, its newer record takes over. With neither, no content is
  // drawn, just the bar and perhaps the loader.
  const opened = page.route.nextVenue ?? current;
  // Below the page of another venue, this one goes on showing its own.
  const venue = current?.id === opened?.id ? current : opened;
  useDataSource(page, opened, 'VENUE');
  useLoadedEvent(page);

  // All venue pages on the stack watch the same error field, so the check for the top page keeps
  // the message from appearing once for each of them. A request that starts sets the error back to
  // null, which passes here without a message.
  useStoreChange(selectVenueError, error => {
    if (error && isOnTop(page)) toast.show(texts.errorLoadingVenue);
  });

  return (
    <View style={stylize('page')}>
      {venue?.id && <VenueContent key={venue.id} venue={venue} page={page} />}
      <PageNavBar {...page} />
      {loading && <VenueLoader />}
    </View>
  );
}

/**
 * Mounted with the venue's id as its key: another venue gets a fresh instance with its own scroll
 * position, while a newer record of the same venue only renders again.
 */
function VenueContent({ venue, page }: { venue: VenueRecord; page: ScreenProps<'ZefVenueMainPage'> }) {
  const { route } = page;
  // The handlers below and the features list navigate through this wrapper, not through
  // `page.navigator`.
  const navigator = openingOnce(page);
  const store = useAppStore();
  const { dispatch } = store;

  // Undefined for a venue without a place. The icon row and the address both get this one value,
  // so they agree on whether there is a map to open.
  const openOnMap = hasPlace(venue) ? () => navigator.push(routeTo('GoogleMapPage')) : undefined;

  // Goes to the start page with its events tab selected, which is tab 0 unless the configuration
  // names another. The store is changed first, so the start page finds the right tab when it
  // mounts.
  const openEvents = () => {
    const { id, eventsListTabId = 0 } = config.UI_CONFIG.StartPage;
    dispatch(setVenueMarketingPopUp(null));
    dispatch(setStartPageTab(eventsListTabId));
    navigator.resetTo(routeTo(id, { openedFromVenue: true }));
  };

  // An event that is already over gives a message and no page. `endTime` is compared with
  // `Date.now()` and so counts in milliseconds; an event without one is never taken as ended.
  const onSelectEvent = (event: EventRecord) => {
    if (event.endTime && event.endTime < Date.now()) return toast.show(texts.eventEndedPreventAlertTitle);
    // The event page replaces this one, so a plain pop would land on whatever lay below the venue.
    // Going back therefore replaces the event page with a new venue page, made from a copy of this
    // route.
    const returnToVenue = () => navigator.replace({ ...route });
    openEventPage(event, { store, navigator, method: 'replace', params: { onBackPress: returnToVenue } });
  };

  // The venue's own record is there at once on some visits, and comes later on others.
  const greeting = route.nextVenue ?? venue;
  // A share of the window's height: a coefficient of 0.4 in a window 800 high gives 320. Without a
  // coefficient in the theme the height is 0. It is read on each render and does not itself cause
  // one when the window changes.
  const height = windowSize.get().height * (stylizeConst<number>('HEIGHT_COEF_VENUE_DETAIL_IMAGE') ?? 0);
  return (
    <>
      <ScrollView>
        <PictureBand imageUrl={venue.imageUrl} height={height} textsAt="bottom">
          <View style={stylize('headerContent')}>
            <EventImageInfo name={venue.name} venueName={venue.shortDescription} />
            <EventIconsRow
              event={venue}
              openInfo={() =>
                navigator.push(routeTo('EventInfoPage', { eventInformationUrl: venue.eventInformationUrl }))
              }
              openMap={openOnMap}
              star={() => dispatch(starVenue(venue.id, !venue.starred))}
            />
          </View>
        </PictureBand>
        <VenueFeaturesList venue={venue} navigator={navigator} />
        <View style={stylize('block')}>
          <Text role="heading" style={stylize('title')}>
            {venue.name}
          </Text>
          <Text style={stylize('longDescription')}>{venue.longDescription}</Text>
        </View>
        <VenueAddress
          venue={venue}
          imageHeight={stylizeConst<number>('HEIGHT_VENUE_ADDRESS') ?? 0}
          openOnMap={openOnMap}
        />
        <VenueSchedule events={venue.events} openEvents={openEvents} onSelectEvent={onSelectEvent} />
        <VenueContacts contacts={venue.contacts} />
        <VenueGallery
          gallery={venue.pictures}
          open={() => navigator.push(routeTo('ZefVenueGalleryPage', { gallery: venue.pictures }))}
        />
      </ScrollView>
      <MarketingPopUp
        title={greeting.popupMarketingTitle}
        text={greeting.popupMarketingText}
        sequenceId={venue.id}
        prevSequenceId={useAppSelector(selectVenueMarketingPopUp)}
        setPopup={id => dispatch(setVenueMarketingPopUp(id))}
      />
    </>
  );
}
