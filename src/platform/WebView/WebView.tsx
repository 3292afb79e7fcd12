import { useEffect, useImperativeHandle, useRef } from 'react';
import { WebView as Native } from 'react-native-webview';
import { isWebAddress, schemeOf, siteOf } from '../links/address';
import { links } from '../links/links';
import { logError } from '../logError';
import { bridgeScript } from './bridgeScript';
import type { WebViewProps, WebViewSource } from './contract';

const bridge = bridgeScript('window.ReactNativeWebView.postMessage');

/**
 * Tells which pages may speak for the source: those of its site, and of the one to which its address itself leads, such as
 * "www.". That is where the view is once it has loaded for the first time, with nothing to go back to.
 */
function useSpeakers(source: WebViewSource) {
  const uri = 'uri' in source ? source.uri : '';
  const ledTo = useRef(new Map<string, string>());
  return {
    noteLoad(url: string, canGoBack: boolean) {
      const site = siteOf(url);
      if (uri && site && !canGoBack && !ledTo.current.has(uri)) ledTo.current.set(uri, site);
    },
    maySpeak(url: string) {
      const site = siteOf(url);
      // A page's own text has none.
      return site === siteOf(uri) || (site !== undefined && site === ledTo.current.get(uri));
    },
  };
}

/**
 * Whether the view goes to an address itself. Others, such as a phone number, are for other apps. The package would ask
 * first whether there is one, and Android says no for all that the build hasn't declared.
 */
function staysInside(url: string) {
  if (isWebAddress(url) || url.startsWith('about:blank')) return true;
  links.openApp(url).catch(error => logError('A link of a web page', error));
  return false;
}

/** What a page has written itself. iOS asks about each of its frames as well. */
const isOwnText = (url: string) => ['about', 'blob', 'data'].includes(schemeOf(url) ?? '');

export function WebView(props: WebViewProps) {
  const { source, style, injectedScript, scrollEnabled, title, onMessage, onLoad, onError, ref } = props;
  const view = useRef<Native>(null);
  const { noteLoad, maySpeak } = useSpeakers(source);
  const allowed = 'html' in source || siteOf(source.uri) !== undefined;
  useImperativeHandle(ref, () => ({ runScript: script => view.current?.injectJavaScript(script) }));
  useRefusal(allowed, onError);

  if (!allowed) return null;
  return (
    <Native
      ref={view}
      source={source}
      style={style}
      accessibilityLabel={title}
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={({ url, isTopFrame }) =>
        (!isTopFrame && isOwnText(url)) || staysInside(url)
      }
      injectedJavaScriptBeforeContentLoaded={bridge}
      // Android doesn't always run that one. A page that gets both still sends each message once.
      injectedJavaScript={bridge}
      scrollEnabled={scrollEnabled}
      onMessage={({ nativeEvent }) => {
        if (maySpeak(nativeEvent.url)) onMessage?.(nativeEvent.data);
      }}
      onLoad={({ nativeEvent }) => {
        noteLoad(nativeEvent.url, nativeEvent.canGoBack);
        if (injectedScript) view.current?.injectJavaScript(`${injectedScript};true;`);
        onLoad?.(nativeEvent.url);
      }}
      onError={() => onError?.()}
      onHttpError={() => props.onHttpError?.()}
    />
  );
}

function useRefusal(allowed: boolean, onError?: () => void) {
  const tell = useRef(onError);
  useEffect(() => {
    tell.current = onError;
  });
  useEffect(() => {
    if (!allowed) tell.current?.();
  }, [allowed]);
}
