import dayjs from 'dayjs';
import { ScrollView, View } from 'react-native';
import type { EventRecord } from '@/api/records';
import { showToast } from '@/core/helpers/helpers';
import { isOnTop } from '@/core/navigation/isOnTop';
import type { ScreenProps } from '@/core/navigation/Navigator';
import { useAppSelector, useAppStore } from '@/core/state/hooks';
import { useStoreChange } from '@/core/state/useStoreChange';
import { texts } from '@/core/texts/texts';
import { Icon } from '@/ui/Icon';
import { Loader } from '@/ui/Loader';
import { AnimatedListItem } from '@/ui/rows/AnimatedListItem';
import { Text } from '@/ui/Text';
import { stylize, stylizeConst } from './groupedEventStyles';
import { openEventPage } from '@/features/catalogue/navigation/openEventPage';
import { loadEvent } from '../state/eventsActions';
import { selectLoadedEvent, selectLoadEventError, selectLoadingEventId } from '../state/eventsSelectors';
import { selectCurrentEvent } from '@/features/dataSource/state/mainSelectors';

declare module '@/core/navigation/RouteRecord' {
  interface RouteParams {
    GroupedEvent: { nextEvent: EventRecord; prevEvent?: EventRecord | null };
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
    if (current?.id === id) openEventPage(current, { store, navigator });
    else store.dispatch(loadEvent(id));
  };
  useStoreChange(selectLoadedEvent, event => {
    if (event && isOnTop(page)) openEventPage(event, { store, navigator });
  });
  useStoreChange(selectLoadEventError, error => {
    if (error && isOnTop(page)) showToast(texts.loadEventError);
  });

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
            titleText={dayjs(event.startTime).format('DD.MM.YYYY HH:mm')}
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

const Arrow = () => (
  <Icon
    lib={stylizeConst('ICON_GROUPED_EVENT_ITEM_LIB')}
    name={stylizeConst('ICON_GROUPED_EVENT_ITEM_NAME')}
    size={stylizeConst('ICON_GROUPED_EVENT_ITEM_SIZE')}
    color={stylizeConst('ICON_GROUPED_EVENT_ITEM_COLOR')}
    style={stylize('listItemIcon')}
  />
);
