import { FlatList } from 'react-native';
import type { Id } from '@/api/records';
import type { ScreenProps } from '@/core/navigation/Navigator';
import { openingOnce } from '@/core/navigation/openingOnce';
import { routeTo } from '@/core/navigation/routeTo';
import { useOutcomeToast } from '@/core/navigation/useOutcomeToast';
import { useAppDispatch, useAppSelector } from '@/core/state/hooks';
import { FLAT_LIST_THRESHOLD, isLoading } from '@/core/state/outcomes/requestStatus';
import { useNextPages, type PagedSource } from '@/core/state/outcomes/useNextPages';
import { texts } from '@/core/texts/texts';
import { RefreshControl } from '@/platform/RefreshControl/RefreshControl';
import { refreshColorsOf } from '@/theme/refreshColorsOf';
import { EmptyPage } from '@/ui/emptyPage/EmptyPage';
import { stylize, stylizeConst } from '../components/marketingMessageStyles';
import { MessageRow } from '../components/MessageRow';
import { listedMessages } from '../rules/listedMessages';
import { getMarketingMessages } from '../state/marketingMessagesActions';
import { selectMarketingMessages } from '../state/marketingMessagesReducer';

const pages: PagedSource = {
  selectItems: state => selectMarketingMessages(state).data,
  selectPage: state => selectMarketingMessages(state).page,
  selectPageCount: state => selectMarketingMessages(state).pageCount,
  selectLoading: state => isLoading(selectMarketingMessages(state).status),
  loadPage: page => getMarketingMessages(page),
};

/** The messages that pushes have brought. It asks for none by itself. */
export function MarketingMessagesList(props: ScreenProps<'MarketingMessagesList'>) {
  const dispatch = useAppDispatch();
  const { data, status, error } = useAppSelector(selectMarketingMessages);
  const messages = listedMessages(data);
  const loading = isLoading(status);

  useOutcomeToast(
    props,
    selectMarketingMessages,
    messages.length > 0 ? { failure: texts.loadDataError } : {},
  );

  const refresh = () => void dispatch(getMarketingMessages());
  const nextPages = useNextPages(pages, FLAT_LIST_THRESHOLD);
  const open = (messageId: Id) => openingOnce(props).push(routeTo('MarketingMessageDetails', { messageId }));

  if (!messages.length) {
    const text = error ? texts.loadDataError : texts.emptyMarketingList;
    return <EmptyPage isLoading={loading} text={text} callBack={refresh} />;
  }

  return (
    <FlatList
      style={stylize('list')}
      data={messages}
      keyExtractor={({ campaignId }) => String(campaignId)}
      renderItem={({ item }) => <MessageRow message={item} onPress={() => open(item.campaignId)} />}
      scrollEventThrottle={16}
      {...nextPages}
      refreshControl={
        <RefreshControl refreshing={loading} onRefresh={refresh} {...refreshColorsOf(stylizeConst)} />
      }
    />
  );
}
