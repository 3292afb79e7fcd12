import type { ScreenProps } from '@/core/navigation/Navigator';
import { texts } from '@/core/texts/texts';
import { MessagingWebView } from '../components/MessagingWebView';

/** The web page of an event, a venue or one of their features. */
export function EventInfoPage({ route: { eventInformationUrl: uri, navTitle } }: ScreenProps) {
  return <MessagingWebView source={uri && { uri }} title={navTitle ?? texts.eventInfoPageTitle} />;
}
