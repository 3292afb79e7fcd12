import { config } from '@/core/config/config';
import { texts } from '@/core/texts/texts';
import { StartProgressBar } from '@/ui/loaders/StartProgressBar';
import { WebPage } from '../components/WebPage';

/** The figures of the business, for those who manage it. */
export function AnalyticsPage() {
  return (
    <WebPage
      source={{ uri: config.analyticsPageUrl }}
      title={texts.analyticsPageTitle}
      Waiting={StartProgressBar}
    />
  );
}
