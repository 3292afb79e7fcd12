/*
 * Shows the web page at the configured address, under a title from the app's texts.
 */
import { config } from '@/core/config/config';
import { texts } from '@/core/texts/texts';
import { MessagingWebView } from '../components/MessagingWebView';

export function AboutTavleroPage() {
  return <MessagingWebView source={{ uri: config.aboutTavleroUrl }} title={texts.aboutTavlero} />;
}
