/** What the texts of all languages say about the brand. */

export const appName = 'Feldraven';

/** The names of the membership levels. */
export const levels = {
  10: 'Luna',
  20: 'Vega',
  30: 'Nova',
  40: 'Aurora',
  50: 'Orion',
  60: 'Sirius',
  70: 'Polaris',
};

export const supportEmail = 'asiakaspalvelu@feldraven.example';

/** The pages with the terms of the two ways to pay later: whole addresses, or paths on the platform's server. */
export const invoiceTermsUrl = '/laskutusehdot';
export const loanTermsUrl = '/lainaehdot';
