import { FlatList } from 'react-native';
import { config } from '@/core/config/config';
import { isOnTop } from '@/core/navigation/isOnTop';
import type { ScreenProps } from '@/core/navigation/Navigator';
import { routeTo } from '@/core/navigation/routeTo';
import { useAppDispatch, useAppSelector } from '@/core/state/hooks';
import { FLAT_LIST_THRESHOLD, getNextPage, isLoading, nextPageIsValid } from '@/core/state/requestStatus';
import { useRequestOutcome } from '@/core/state/useRequestOutcome';
import { texts } from '@/core/texts/texts';
import { RefreshControl } from '@/platform/RefreshControl/RefreshControl';
import { toast } from '@/platform/toast/toast';
import { EmptyPage } from '@/ui/emptyPage/EmptyPage';
import { stylize, stylizeConst } from '../components/marketingMessageStyles';
import { MessageRow } from '../components/MessageRow';
import { listedMessages } from '../rules/listedMessages';
import { getMarketingMessages } from '../state/marketingMessagesActions';
import { selectMarketingMessages } from '../state/marketingMessagesReducer';

/** The messages that pushes have brought. It asks for none by itself. */
export function MarketingMessagesList(props: ScreenProps<'MarketingMessagesList'>) {
  const dispatch = useAppDispatch();
  const { data, status, error, page, pageCount } = useAppSelector(selectMarketingMessages);
  const messages = listedMessages(data);
  const loading = isLoading(status);

  useRequestOutcome(selectMarketingMessages, {
    onFailure: () => messages.length > 0 && isOnTop(props) && toast.show(texts.loadDataError),
  });

  const refresh = () => void dispatch(getMarketingMessages());
  const loadNextPage = () => {
    if (config.pagination && !loading && nextPageIsValid(page, pageCount))
      dispatch(getMarketingMessages(getNextPage(page)));
  };
  const open = (messageId: string) =>
    isOnTop(props) && props.navigator.push(routeTo('MarketingMessageDetails', { messageId }));

  if (!messages.length) {
    const text = error ? texts.loadDataError : texts.emptyMarketingList;
    return <EmptyPage isLoading={loading} text={text} callBack={refresh} />;
  }

  const spinnerColor = stylizeConst<string>('COLOR_REFRESH_COLORS');
  return (
    <FlatList
      style={stylize('list')}
      data={messages}
      keyExtractor={({ campaignId }) => String(campaignId)}
      renderItem={({ item }) => <MessageRow message={item} onPress={() => open(item.campaignId)} />}
      onEndReached={({ distanceFromEnd }) => distanceFromEnd >= 0 && loadNextPage()}
      onEndReachedThreshold={FLAT_LIST_THRESHOLD}
      refreshControl={
        <RefreshControl
          refreshing={loading}
          onRefresh={refresh}
          tintColor={stylizeConst('COLOR_REFRESH_TINT')}
          colors={spinnerColor ? [spinnerColor] : undefined}
          progressBackgroundColor={stylizeConst('COLOR_REFRESH_BACKGROUND')}
        />
      }
    />
  );
}
