/*
 * Shows a web view with a cover on top until the first load ends, well or badly. A failure also
 * brings an alert.
 */
import { useState, type ComponentType } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { texts } from '@/core/texts/texts';
import { showAlert } from '@/platform/alert/alert';
import type { WebViewProps } from '@/platform/WebView/contract';
import { WebView } from '@/platform/WebView/WebView';
import { Loader } from '@/ui/loaders/Loader';
import { stylize } from './webPageStyles';

type WebPageProps = Omit<WebViewProps, 'ref' | 'style'> & {
  style?: StyleProp<ViewStyle>;
  /** Covers the page until it is there. */
  Waiting?: ComponentType<{ style: StyleProp<ViewStyle> }>;
};

/** A web page under a loader until it is there. */
export function WebPage({ style = stylize('page'), Waiting = Loader, ...page }: WebPageProps) {
  // Never set back to true, so the cover does not return when the page loads something again.
  const [loading, setLoading] = useState(true);

  // This handler and the next are passed after the spread props and replace the caller's, so each
  // has to call the caller's own.
  const onLoad = (address: string | null) => {
    setLoading(false);
    page.onLoad?.(address);
  };
  const onError = () => {
    setLoading(false);
    page.onError?.();
    showAlert(texts.cannotOpenWebViewTitle, texts.cannotOpenWebViewText);
  };
  return (
    <View style={style}>
      <WebView {...page} onLoad={onLoad} onError={onError} />
      {loading && <Waiting style={stylize('eventInfoLoader')} />}
    </View>
  );
}
