/** By these the answer to a purchase names the page that follows it. */
export const REDIRECT_VIEW_TYPES = {
  DEFAULT: 'default',
  MESSAGE: 'messageonly',
  DETAILS: 'orderdetails',
  LIST: 'orderlist',
  SIIRTO: 'nordeasiirto',
  VIPPS: 'vipps',
  MOBILEPAY: 'mobilepay',
  PIVO: 'pivo',
  MOBILEPAY_OIDC: 'mobilepay_oidc',
} as const;
