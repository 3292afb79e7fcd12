import { View } from 'react-native';
import type { ScreenProps } from '@/core/navigation/Navigator';
import { texts } from '@/core/texts/texts';
import { stylize } from '@/features/payments/components/creditCardStyles';
import { WebView } from '@/platform/WebView/WebView';
import { CardEntry } from '../components/CardEntry';
import { KeyboardDismissWrapper } from '../components/KeyboardDismissWrapper';
import { useTerminalForm } from '../hooks/useTerminalForm';
import { brandOf } from '../rules/cardNumber';

/** Registers a typed card through the terminal service's form, which is seen only when it needs the guest. */
export function VerifoneCardPage(screen: ScreenProps<'VerifoneCardPage'>) {
  const { form, webView, webViewVisible, buttonLoading, ...on } = useTerminalForm(screen);

  return (
    <View style={stylize('pageContainer')}>
      {!webViewVisible && (
        <KeyboardDismissWrapper>
          <CardEntry
            busy={buttonLoading}
            onSave={card => on.loadVerifoneWebViewParams({ ...card, cardType: brandOf(card.number) })}
          />
        </KeyboardDismissWrapper>
      )}
      {form && (
        <View
          aria-hidden={!webViewVisible}
          style={stylize(webViewVisible ? 'visiblePaymentWebView' : 'paymentWebView')}
        >
          <WebView
            ref={webView}
            source={form.source}
            title={texts.pageTitle_RegisterCreditCard}
            onLoad={on.onWebViewLoadEnd}
            onMessage={on.onWebViewMessage}
            onError={on.onWebViewError}
            onHttpError={on.onWebViewError}
          />
        </View>
      )}
    </View>
  );
}
