/*
 * Lets a web page act on the app through text messages. Each text is parsed into a type and
 * parameters, the type picks an entry from a table of actions, and that entry checks the
 * parameters before it does anything.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { useAppStore } from '@/core/state/hooks';
import { useAddRefusedAlert } from '@/features/cart/hooks/useAddRefusedAlert';
import { addToCart } from '@/features/cart/state/cartActions';
import { selectFeatureToProducts, selectProducts } from '@/features/dataSource/state/featureSelectors';
import type { WebViewSource } from '@/platform/WebView/contract';
import { injectedScript, WebViewMessage } from '../rules/WebViewMessage';
import { WebPage } from './WebPage';

type MessagingWebViewProps = {
  source?: WebViewSource;
  style?: StyleProp<ViewStyle>;
  title?: string;
  /** Gets the height of the page's content, for a page that scrolls with what stands around it. */
  setHtmlHeight?: (height: number) => void;
};

/** A web page that can put products into the cart. */
export function MessagingWebView({ source, setHtmlHeight, ...page }: MessagingWebViewProps) {
  const { getState, dispatch } = useAppStore();
  useAddRefusedAlert();

  // The entries read the store when a message arrives, so they see the latest products without
  // rendering on each change.
  const actions: Record<string, (...params: string[]) => void> = {
    [WebViewMessage.TYPES.DEFINE_WEB_VIEW_HEIGHT]: (text = '') => {
      // Takes the leading whole number, so `80.5px` gives 80. Text without one is ignored.
      const height = parseInt(text, 10);
      if (!Number.isNaN(height)) setHtmlHeight?.(height);
    },
    [WebViewMessage.TYPES.ADD_TO_CART]: (shopId, productId) => {
      const product = selectProducts(getState()).find(({ id }) => id === productId);
      const shops = Object.values(selectFeatureToProducts(getState())).flat();
      // The ids come from the page, so both must be known and the shop must list the product;
      // otherwise nothing is added. The first match among the shops of all features is used.
      const shop = shops.find(({ id, products }) => id === shopId && products?.includes(productId));
      if (product && shop) dispatch(addToCart(product, shop));
    },
  };

  const onMessage = (text: string) => {
    try {
      const { type, params } = new WebViewMessage(text);
      // Looks at own keys only; an inherited name such as `constructor` would otherwise yield a
      // function to call.
      const action = type && Object.hasOwn(actions, type) && actions[type];
      if (!action) throw new Error(WebViewMessage.ERRORS.noActionForMessage);
      action(...params);
    } catch (error) {
      // No page can break the app. Whoever writes it finds this in the console.
      console.warn(error instanceof Error ? error.message : error);
    }
  };

  // Stands after the hooks, which React needs to run in the same order on each render.
  if (!source) return null;
  return (
    <WebPage
      {...page}
      source={source}
      injectedScript={setHtmlHeight && injectedScript}
      onMessage={onMessage}
    />
  );
}
