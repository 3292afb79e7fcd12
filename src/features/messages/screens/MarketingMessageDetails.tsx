import { View } from 'react-native';
import type { Id } from '@/api/records';
import type { ScreenProps } from '@/core/navigation/Navigator';
import { texts } from '@/core/texts/texts';
import { EmptyPage } from '@/ui/emptyPage/EmptyPage';
import { AppToolbar } from '@/ui/toolbar/AppToolbar';
import { stylize } from '../components/marketingMessageStyles';
import { MessageContent } from '../components/MessageContent';
import { useMessage } from '../hooks/useMessage';

declare module '@/core/navigation/RouteRecord' {
  interface RouteParams {
    /** The message's `campaignId`. */
    MarketingMessageDetails: { messageId: Id };
  }
}

export function MarketingMessageDetails(props: ScreenProps<'MarketingMessageDetails'>) {
  const { message, failed, retry } = useMessage(props.route.messageId);

  return (
    <View style={stylize('fill')}>
      <AppToolbar {...props} title={message?.title ?? texts.MarketingMessageDetailsTitle} />
      {message ? (
        <MessageContent message={message} />
      ) : (
        <EmptyPage isLoading={!failed} text={texts.loadDataError} callBack={retry} />
      )}
    </View>
  );
}
