/*
 * Draws one event: its picture with texts and icons, its descriptions, its features and a pop-up.
 * The outer component settles which record to show, from the route and the store, and the inner
 * one draws it and holds the ways to other pages. Going to the venue replaces this page instead of
 * covering it, so the way back has to build the event's page again. The id of the last pop-up is
 * kept in the store and is cleared when the guest leaves for the start page.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import type { EventRecord } from '@/api/records';
import { config } from '@/core/config/config';
import type { ScreenProps } from '@/core/navigation/Navigator';
import { openingOnce } from '@/core/navigation/openingOnce';
import { routeTo } from '@/core/navigation/routeTo';
import { useAppSelector, useAppStore } from '@/core/state/hooks';
import { texts } from '@/core/texts/texts';
import type { EventRouteParams } from '@/features/catalogue/navigation/openEventPage';
import { hasPlace } from '@/features/catalogue/rules/hasPlace';
import { useDataSource } from '@/features/dataSource/hooks/useDataSource';
import { selectCurrentEvent } from '@/features/dataSource/state/mainSelectors';
import { openDataSource } from '@/features/dataSource/state/openDataSource';
import { EventIconsRow } from '@/features/placePage/components/EventIconsRow';
import { EventImageInfo } from '@/features/placePage/components/EventImageInfo';
import { stylize, stylizeConst } from '@/features/placePage/components/mainPageStyles';
import { MarketingPopUp } from '@/features/placePage/components/MarketingPopUp';
import { PageNavBar } from '@/features/placePage/components/PageNavBar';
import { PictureBand } from '@/features/placePage/components/PictureBand';
import { openVenuePage } from '@/features/venues/navigation/openVenuePage';
import { selectFavoriteVenues, selectVenues } from '@/features/venues/state/venuesSelectors';
import { Touchable } from '@/ui/Touchable';
import { EventFeaturesList } from '../components/EventFeaturesList';
import { EventLongDescription } from '../components/EventLongDescription';
import { EventMarketingText } from '../components/EventMarketingText';
import { EventPriceInfo } from '../components/EventPriceInfo';
import { setEventMarketingPopUp, starEvent } from '../state/eventsActions';
import { selectEventMarketingPopUp } from '../state/eventsSelectors';

declare module '@/core/navigation/RouteRecord' {
  interface RouteParams {
    /** Without `nextEvent` it shows the current one. */
    MainPage: Partial<EventRouteParams>;
  }
}

/** An event: what, where and when it is, and all that there is to do. */
export function MainPage(page: ScreenProps<'MainPage'>) {
  const current = useAppSelector(selectCurrentEvent);
  // The route's event wins over the current one. Which record is drawn then depends on the ids: if
  // they are equal it is the store's, which has later changes such as a new star; if they differ
  // it is the route's. While the store has no current event nothing is drawn, even if the route
  // holds one.
  const opened = page.route.nextEvent ?? current;
  // Below the page of another event, this one goes on showing its own.
  const event = current?.id === opened?.id ? current : current && opened;
  // Gets `opened` and not `event`, which is still empty while the store has no current event.
  useDataSource(page, opened, 'EVENT');

  // The key gives each event a content of its own, so that nothing like a scroll position is
  // carried over from another one. The bar is drawn even without an event.
  return (
    <View style={stylize('page')}>
      {event && <EventContent key={event.id} event={event} page={page} />}
      <PageNavBar {...page} />
    </View>
  );
}

function EventContent({ event, page }: { event: EventRecord; page: ScreenProps<'MainPage'> }) {
  const { route } = page;
  // The openings in this component, those of the features list included, go through this wrapped
  // navigator and not through the page's own.
  const navigator = openingOnce(page);
  const store = useAppStore();
  const { dispatch } = store;
  const { venue, firstPageMarketingText } = event;

  // Any value other than 'flex-end', a missing one included, puts the texts at the top.
  const textsAt = stylizeConst('ALIGN_Y_IMAGE_CONTENT') === 'flex-end' ? 'bottom' : 'top';

  const goToEventsPage = () => {
    dispatch(setEventMarketingPopUp(null));
    navigator.resetTo(routeTo(config.UI_CONFIG.StartPage.id));
  };

  // The venue's page calls this on its way back. It has replaced the event's page, so there is
  // nothing to pop to. The event is made the data source first, so that the new page finds it as
  // the current one.
  const returnToEvent = () => {
    dispatch(openDataSource(event, 'EVENT'));
    navigator.replace({ ...route, nextEvent: event, openedFromVenue: true });
  };
  const openVenue = () => {
    // An event may come without a venue.
    if (!venue) return;
    // The lists hold only the pages that were loaded: the rest of this venue comes with its own request.
    const state = store.getState();
    // The first match wins, so a venue that is in both lists is taken from the general one. If
    // neither has it, the event's own record of the venue is opened.
    const known = [...selectVenues(state), ...selectFavoriteVenues(state)].find(({ id }) => id === venue.id);
    openVenuePage(known ?? venue, {
      store,
      navigator,
      method: 'replace',
      params: { prevVenue: null, onBackPress: returnToEvent },
    });
  };

  // The order in the picture matters. The touchable fills it and lies beneath the texts and icons,
  // whose wrapper is `box-none`: a press between them falls through and leads to the start page.
  // The venue's name is a link only if the event allows it, and the map is offered only for a
  // venue with a place. The star sends the opposite of its present state, along with the id of the
  // grouping event if there is one.
  return (
    <>
      <ScrollView>
        <PictureBand
          imageUrl={event.imageUrl}
          height={Number(stylize('eventImage').height)}
          textsAt={textsAt}
        >
          <Touchable
            aria-label={texts.StartPage}
            feedback="none"
            style={StyleSheet.absoluteFill}
            onPress={goToEventsPage}
          />
          <View style={stylize('eventImageWrapper')} pointerEvents="box-none">
            <EventImageInfo
              name={event.name}
              venueName={venue?.name?.toUpperCase()}
              openVenue={event.venueLinkEnabled ? openVenue : undefined}
              startTime={event.startTime}
              endTime={event.endTime}
            />
            <EventIconsRow
              event={event}
              openInfo={() =>
                navigator.push(routeTo('EventInfoPage', { eventInformationUrl: event.eventInformationUrl }))
              }
              openMap={hasPlace(venue) ? () => navigator.push(routeTo('GoogleMapPage')) : undefined}
              star={() => dispatch(starEvent(event.id, !event.starred, event.groupingEvent?.id))}
            />
            <EventMarketingText text={firstPageMarketingText} />
          </View>
        </PictureBand>
        <EventLongDescription name={event.name} longDescription={event.longDescription} />
        <EventPriceInfo priceText={event.priceText} ageLimitText={event.ageLimitText} />
        <EventFeaturesList event={event} navigator={navigator} />
      </ScrollView>
      <MarketingPopUp
        title={event.popupMarketingTitle}
        text={event.popupMarketingText}
        sequenceId={event.id}
        prevSequenceId={useAppSelector(selectEventMarketingPopUp)}
        setPopup={id => dispatch(setEventMarketingPopUp(id))}
      />
    </>
  );
}
