import { Platform } from 'react-native';
import { barAction, type BarAction } from '@/core/navigation/barActions';

type FeatureType = {
  type: string;
  /** The kinds of products that the feature page asks the server for. */
  urlParam?: string;
  defaultToolbar: boolean;
  rightBarIcon: () => BarAction[];
};

const cart = () => [barAction('Cart')];
const none = (): BarAction[] => [];
const onIos = Platform.OS === 'ios';

/** The features that open a page of their own, and that page's app bar. */
export const featureTypes: FeatureType[] = [
  { type: 'core/merchandise', urlParam: 'product', defaultToolbar: onIos, rightBarIcon: cart },
  { type: 'core/restaurants', urlParam: 'food,drink', defaultToolbar: onIos, rightBarIcon: cart },
  { type: 'core/products', urlParam: 'food,drink', defaultToolbar: true, rightBarIcon: cart },
  { type: 'core/eventinfo', defaultToolbar: true, rightBarIcon: none },
  { type: 'core/tickets', defaultToolbar: true, rightBarIcon: none },
  { type: 'core/webview', defaultToolbar: true, rightBarIcon: none },
  { type: 'game/openinggoal', defaultToolbar: onIos, rightBarIcon: none },
  { type: 'core/openapp', defaultToolbar: true, rightBarIcon: none },
];

/** What a guest can be shopping at: its part in addresses, and in an order. */
export const PRODUCT_SOURCE_ENTITY = {
  EVENT: { id: 'EVENT', urlParam: 'events', getSourceEntityPayload: (id: string) => ({ event: { id } }) },
  VENUE: { id: 'VENUE', urlParam: 'venues', getSourceEntityPayload: (id: string) => ({ venue: { id } }) },
} as const;
