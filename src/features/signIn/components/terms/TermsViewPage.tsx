import { useRef } from 'react';
import { config } from '@/core/config/config';
import { texts } from '@/core/texts/texts';
import { WebPage } from '@/features/webPages/components/WebPage';
import { isReadReport, readByScrollScript } from '../../rules/readByScroll';

type TermsViewPageProps = {
  source: { uri: string };
  shouldInjectScript: boolean;
  onRead: () => void;
  /** Whether the terms are shown where no script of ours can follow the reading: in a browser, on another site. */
  onUnwatched: (shown: boolean) => void;
};

/** The terms' web page. What shows in place of a page that failed to load is never reported read. */
export function TermsViewPage({ source, shouldInjectScript, onRead, onUnwatched }: TermsViewPageProps) {
  const refused = useRef(false);
  const shown = useRef(false);

  return (
    <WebPage
      source={source}
      title={texts.newTermsPageHeader}
      injectedScript={shouldInjectScript ? readByScrollScript(config.readTermsScrollOffset) : undefined}
      onMessage={message => shown.current && isReadReport(message) && onRead()}
      onHttpError={() => (refused.current = true)}
      onLoad={address => {
        shown.current = !refused.current;
        refused.current = false;
        onUnwatched(address === null);
      }}
      onError={() => {
        shown.current = false;
        onUnwatched(false);
      }}
    />
  );
}
