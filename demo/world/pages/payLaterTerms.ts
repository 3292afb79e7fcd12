/*
 * Builds the two pages of pay-later terms, for invoice and for loan, from fixed text in the shared
 * layout.
 */
import { layout } from './layout';

/**
 * Both pages end with this note. It is HTML already, so it goes into the body without escaping.
 */
const DEMO_NOTE =
  '<p><small>Nämä ovat esittelyn ehdot: rahaa ei liiku eikä luottotietoja tarkisteta.</small></p>';

export const invoiceTermsPage = () =>
  layout(
    'Laskutusehdot',
    `<h2>Maksuaika</h2>
<p>Saat illan ostoksista yhden laskun sähköpostiisi. Maksuaikaa on 14 päivää, eikä laskusta peritä lisämaksua.</p>
<h2>Kuka voi maksaa laskulla?</h2>
<p>Laskun saa täysi-ikäinen asiakas, jolla on suomalainen henkilötunnus.</p>
${DEMO_NOTE}`,
  );

export const loanTermsPage = () =>
  layout(
    'Lainaehdot',
    `<h2>Takaisinmaksu</h2>
<p>Ostokset kertyvät lainatilillesi. Voit maksaa ne kuukausierissä tai milloin tahansa kerralla pois.</p>
<h2>Kuka voi saada lainan?</h2>
<p>Lainan saa täysi-ikäinen asiakas, jolla on suomalainen henkilötunnus.</p>
${DEMO_NOTE}`,
  );
