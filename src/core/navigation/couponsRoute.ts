import { config } from '@/core/config/config';
import { routeTo } from './routeTo';

/** Where the brand shows its coupons: on a page of their own, or on a tab of the start page. */
export const couponsRoute = () => routeTo(config.UI_CONFIG.Drawer.LINKS.couponsPage?.toPage ?? 'CouponsPage');
