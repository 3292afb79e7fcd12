import { ScrollView } from 'react-native';
import type { CampaignMessage } from '@/api/records';
import { formatDateTime } from '@/core/helpers/time/formatDateTime';
import { MessagingWebView } from '@/features/webPages/components/MessagingWebView';
import { Text } from '@/ui/Text';
import { stylize } from './marketingMessageStyles';

/** The message's own page, or else its texts. */
export function MessageContent({ message }: { message: CampaignMessage }) {
  const { html, htmlUrl, title, creationTime, text } = message;
  const source = html ? { html } : htmlUrl ? { uri: htmlUrl } : null;
  if (source) return <MessagingWebView source={source} title={title} style={stylize('page')} />;

  return (
    <ScrollView style={stylize('page')} contentContainerStyle={stylize('pageContent')}>
      <Text role="heading" style={stylize('title')}>
        {title}
      </Text>
      <Text style={stylize('date')}>{creationTime ? formatDateTime(creationTime) : null}</Text>
      <Text style={stylize('description')}>{text}</Text>
    </ScrollView>
  );
}
