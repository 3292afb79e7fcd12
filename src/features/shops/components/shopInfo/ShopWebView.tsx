/*
 * Shows the shop's web page, titled with its name, or nothing without an address.
 */
import type { ShopRecord } from '@/api/records';
import { WebView } from '@/platform/WebView/WebView';

export function ShopWebView({ shop: { infoUrl, name } }: { shop: ShopRecord }) {
  return !!infoUrl && <WebView source={{ uri: infoUrl }} title={name} />;
}
