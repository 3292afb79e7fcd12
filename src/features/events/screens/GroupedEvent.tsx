/*
 * Lists the performances of the event that the route carries and leads to the page of the one that
 * is pressed. A performance that is already the current event opens at once; another is loaded
 * first, and the result comes back through the store. While that request runs, the row concerned
 * shows a loader in place of its arrow.
 */
import dayjs from 'dayjs';
import { ScrollView, View } from 'react-native';
import type { EventRecord } from '@/api/records';
import type { ScreenProps } from '@/core/navigation/Navigator';
import { useAppSelector, useAppStore } from '@/core/state/hooks';
import { useLoadedEvent } from '@/features/catalogue/hooks/useLoadedEvent';
import { openEventPage, type EventRouteParams } from '@/features/catalogue/navigation/openEventPage';
import { selectLoadingEventId } from '@/features/catalogue/state/loadedEventSelectors';
import { selectCurrentEvent } from '@/features/dataSource/state/mainSelectors';
import { iconsOf } from '@/theme/iconsOf';
import { Icon } from '@/ui/icons/Icon';
import { Loader } from '@/ui/loaders/Loader';
import { AnimatedListItem } from '@/ui/rows/AnimatedListItem';
import { Text } from '@/ui/Text';
import { loadEvent } from '../state/eventsActions';
import { stylize, stylizeConst } from './groupedEventStyles';

/**
 * Makes the page's parameters known to the shared route types, so that `route.nextEvent` is typed
 * below.
 */
declare module '@/core/navigation/RouteRecord' {
  interface RouteParams {
    GroupedEvent: EventRouteParams;
  }
}

/** The performances of one event, each at a time of its own. */
export function GroupedEvent(page: ScreenProps<'GroupedEvent'>) {
  const { route, navigator } = page;
  const store = useAppStore();
  const loadingId = useAppSelector(selectLoadingEventId);
  const group = route.nextEvent;

  const onSelectEventTime = ({ id }: EventRecord) => {
    const current = selectCurrentEvent(store.getState());
    // The record from the store is opened, not the one of the row.
    if (current?.id === id) openEventPage(current, { store, navigator });
    else store.dispatch(loadEvent(id));
  };
  // Takes over after `loadEvent`: the page of the loaded event is opened from here, not from the
  // press handler.
  useLoadedEvent(page);

  // Rows appear one after another: the first has a delay of 200, the third one of 200 + 2 * 100 =
  // 400. Without performances only the title and the description are drawn.
  return (
    <ScrollView style={stylize('page')}>
      <Text role="heading" style={stylize('pageTitle')}>
        {group.name}
      </Text>
      <Text style={stylize('pageDescription')}>{group.shortDescription}</Text>
      <View style={stylize('list')}>
        {group.groupedEvents?.map((event, index) => (
          <AnimatedListItem
            key={event.id}
            actionType="WIDE"
            titleText={getEventTime(event.startTime)}
            contentText={event.shortDescription}
            actionIcon={
              loadingId === event.id ? <Loader isGroupedEvent style={stylize('listItemLoader')} /> : <Arrow />
            }
            style={stylize('listItem')}
            animationDelay={200 + index * 100}
            onPress={() => onSelectEventTime(event)}
          />
        ))}
      </View>
    </ScrollView>
  );
}

/**
 * Without the check dayjs would take an undefined time as now, and the row would show the present
 * moment.
 */
const getEventTime = (time?: number) => (time ? dayjs(time).format('DD.MM.YYYY HH:mm') : '');

const Arrow = () => <Icon {...iconsOf(stylizeConst)('GROUPED_EVENT_ITEM')} style={stylize('listItemIcon')} />;
