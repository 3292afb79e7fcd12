import { config } from '@/core/config/config';
import { siteOf } from '@/platform/links/address';

/** A provider's terms are on its own site, or at a path of the platform's. */
export const termsAddress = (url: string) =>
  url.startsWith('/') ? (siteOf(config.apiUrl) ?? '') + url : url;
