import type { ScreenProps } from '@/core/navigation/Navigator';
import { texts } from '@/core/texts/texts';
import { MessagingWebView } from '../components/MessagingWebView';

declare module '@/core/navigation/RouteRecord' {
  interface RouteParams {
    EventInfoPage: { eventInformationUrl: string | null | undefined };
  }
}

/** The web page of an event, a venue or one of their features. */
export function EventInfoPage({ route }: ScreenProps<'EventInfoPage' | 'FeaturePage'>) {
  const uri = route.title === 'EventInfoPage' ? route.eventInformationUrl : undefined;
  return (
    <MessagingWebView source={uri ? { uri } : undefined} title={route.navTitle ?? texts.eventInfoPageTitle} />
  );
}
