/*
 * Builds the page of the terms of use from the list in this file. Each entry of TERMS is one
 * section, its heading first and its paragraphs after it; termsPage turns the entries into HTML in
 * the order of the list, and layout puts the frame around them. Nothing is passed in or looked up,
 * so each call gives the same page. The numbers are part of the headings: a section added in the
 * middle means renumbering those after it by hand. The version is plain text too, in the last
 * paragraph of the last section, and has to be raised there when the terms change.
 */
import { layout } from './layout';

/** Long on purpose: guests accept the terms only after scrolling through them. */
const TERMS: [title: string, ...paragraphs: string[]][] = [
  [
    'Lyhyesti',
    'Sovelluksella löydät tapahtumat ja paikat, tilaat ruokaa, juomaa ja tuotteita sekä säilytät lippujasi ja etujasi. Maksat vain siitä, mitä tilaat. Käytämme tietojasi palvelun tuottamiseen emmekä myy niitä eteenpäin.',
    'Tämä kohta on tiivistelmä. Varsinaiset ehdot alkavat alta, ja ne sitovat sekä sinua että meitä.',
  ],
  [
    '1. Kuka palvelun tarjoaa',
    'Palvelun tarjoaa Feldraven yhdessä tapahtumien ja paikkojen järjestäjien kanssa. Feldraven vastaa sovelluksesta, ja järjestäjä vastaa tapahtumastaan, myyntipisteistään ja niiden tuotteista.',
    'Myyntipisteen nimi näkyy aina ennen tilauksen maksamista. Kauppa syntyy sinun ja tämän myyntipisteen välille.',
  ],
  [
    '2. Kuka palvelua voi käyttää',
    'Voit selata tapahtumia ja paikkoja ilman tunnistautumista. Tilaamiseen, etuihin ja kilpailuihin tarvitset vahvistetun sähköpostiosoitteen.',
    'Alle 15-vuotias tarvitsee tilaamiseen huoltajansa luvan. Alkoholia myydään ja luovutetaan vain täysi-ikäiselle, ja henkilökunta tarkistaa iän aina tarvittaessa. Jos tilausta ei voida luovuttaa iän tai päihtymyksen vuoksi, muut tuotteet luovutetaan ja alkoholin hinta palautetaan.',
  ],
  [
    '3. Tilaaminen',
    'Tilaus lähtee myyntipisteeseen, kun maksu on hyväksytty. Saat siitä heti vahvistuksen, ja näet tilauksen vaiheet sovelluksessa.',
    'Tilauksessa voi olla vain yhden myyntipisteen tuotteita kerrallaan. Myyntipisteellä voi olla vähimmäistilaus, joka kerrotaan ostoskorissa.',
    'Jos tuote loppuu kesken tai keittiö on jo suljettu, myyntipiste voi hylätä tilauksen. Silloin et maksa mitään: varaus vapautuu kortiltasi yleensä muutamassa päivässä.',
  ],
  [
    '4. Toimitus ja nouto',
    'Katsomoon tilattu ruoka tuodaan valitsemallesi paikalle. Tarkista katsomo, rivi ja paikka ennen maksamista. Jos et ole paikallasi, tarjoilija odottaa hetken ja vie tilauksen lähimmälle tiskille.',
    'Noudettava tilaus odottaa tiskillä. Näytä tilauksen koodi, kun haet sen. Lämmin ruoka säilytetään enintään 30 minuuttia sen valmistumisesta.',
    'Arvioitu toimitusaika on arvio. Jos tilaus myöhästyy yli puoli tuntia arviosta, voit perua sen ja saat rahasi takaisin.',
  ],
  [
    '5. Hinnat ja maksaminen',
    'Hinnat sisältävät arvonlisäveron. Mahdollinen toimitus- tai noutomaksu näkyy ostoskorissa ennen maksamista.',
    'Maksat tallentamallasi maksukortilla. Kortin tiedot säilyttää maksunvälittäjä, emme me. Näemme kortista vain sen lajin, neljä viimeistä numeroa ja voimassaolon.',
    'Voit poistaa kortin milloin tahansa. Jo tehdyt tilaukset hoidetaan silti loppuun.',
  ],
  [
    '6. Peruminen ja palautukset',
    'Ruoka- ja juomatilausta ei voi perua sen jälkeen, kun sen valmistus on alkanut. Muita tuotteita koskee 14 päivän palautusoikeus, jos tuote on käyttämätön.',
    'Jos tilauksessasi on virhe, kerro siitä tiskillä tai sovelluksen palautelomakkeella viimeistään seuraavana päivänä. Korjaamme virheen, annamme uuden tuotteen tai palautamme maksun.',
    'Jos tapahtuma perutaan, saat lippujen ja ennakkotilausten hinnan takaisin ilman eri pyyntöä.',
  ],
  [
    '7. Liput, edut ja leimakortit',
    'Lippu, etu tai leimakortti on voimassa siihen merkityn ajan. Kertakäyttöinen etu katsotaan käytetyksi, kun painat sen käytetyksi, joten paina vasta kassalla.',
    'Etuja ei voi vaihtaa rahaksi eikä yhdistää toisiinsa, ellei edussa toisin sanota. Kopioitu tai muokattu lippu ei kelpaa.',
  ],
  [
    '8. Jäsenyys',
    'Jäsenyys alkaa heti maksun jälkeen. Jatkuva jäsenyys uusiutuu valitsemasi kauden välein samalla kortilla, kunnes lopetat sen.',
    'Voit lopettaa jatkumisen milloin tahansa sovelluksessa. Jäsenyys on silloin voimassa maksetun kauden loppuun.',
    'Kerromme jäsenmaksun muutoksesta vähintään 30 päivää etukäteen.',
  ],
  [
    '9. Alennustili',
    'Alennustilille kertyy hyvityksiä, jotka vähennetään automaattisesti seuraavista tilauksista. Tilin saldo ei kasva korkoa, ja se vanhenee, jos tiliä ei käytetä kahteen vuoteen.',
  ],
  [
    '10. Kilpailut',
    'Avausmaalikilpailuun voi osallistua tapahtuman alkuun asti. Yhdellä tilillä voi antaa yhden arvauksen ottelua kohden, ja sitä saa muuttaa aloitukseen saakka.',
    'Voittaja arvotaan oikein arvanneiden kesken ottelun jälkeisenä arkipäivänä. Otamme voittajaan yhteyttä sähköpostilla. Arpajaisveron maksaa järjestäjä.',
  ],
  [
    '11. Tietosi',
    'Säilytämme ne tiedot, jotka annat profiiliisi, sekä tilauksesi, lippusi ja etusi. Tarvitsemme niitä palvelun tuottamiseen, kirjanpitoon ja asiakaspalveluun.',
    'Lähetämme markkinointiviestejä vain, jos olet antanut siihen luvan. Voit perua luvan profiilissasi.',
    'Voit pyytää tietosi nähtäväksi, korjattavaksi tai poistettavaksi. Kirjanpitolain mukaan säilytettävät ostotiedot poistuvat vasta lain määräajan jälkeen.',
  ],
  [
    '12. Ilmoitukset ja sijainti',
    'Sovellus voi kertoa ilmoituksella, kun tilauksesi on valmis. Ilmoitukset voi sulkea puhelimen asetuksista, mutta silloin tilauksen etenemistä pitää seurata sovelluksesta.',
    'Sijaintia käytetään vain etäisyyksien näyttämiseen ja lähellä olevien myyntipisteiden tunnistamiseen, ja vain jos sallit sen.',
  ],
  [
    '13. Vastuut',
    'Pyrimme pitämään palvelun käytössä aina, kun tapahtumat ovat käynnissä. Huollosta tai verkkohäiriöstä voi silti tulla katkoja. Tiskeillä palvellaan tällöin tavalliseen tapaan.',
    'Emme vastaa välillisistä vahingoista, kuten siitä, että maali syntyi tilauksen maksamisen aikana. Mikään näissä ehdoissa ei rajoita kuluttajalle lain mukaan kuuluvia oikeuksia.',
  ],
  [
    '14. Käyttäydythän',
    'Älä käytä palvelua toisen nimissä äläkä häiritse sen toimintaa. Voimme sulkea tilin, jota käytetään väärin. Kerromme syyn ja palautamme käyttämättömät ennakkomaksut.',
  ],
  [
    '15. Ehtojen muuttaminen',
    'Voimme päivittää ehtoja, kun palvelu tai laki muuttuu. Pyydämme sinua hyväksymään uudet ehdot, kun seuraavan kerran avaat sovelluksen. Jos et hyväksy niitä, voit lopettaa tilisi, ja saat käyttämättömät maksusi takaisin.',
  ],
  [
    '16. Erimielisyydet',
    'Ota ensin yhteyttä asiakaspalveluun: useimmat asiat selviävät puhumalla. Ehtoihin sovelletaan Suomen lakia. Kuluttajana voit viedä asian kuluttajariitalautakunnan käsiteltäväksi tai oman kotipaikkasi käräjäoikeuteen.',
  ],
  [
    'Yhteystiedot',
    'Feldraven, asiakaspalvelu: apua@esimerkki.test, +358 50 000 0100, joka päivä kello 9–21.',
    'Ehtojen versio 3. Kiitos, että luit loppuun asti.',
  ],
];

/**
 * Takes no world, unlike the pages of events, venues and shops, and never gives null: the terms
 * are there whatever the demo holds. The whole text is in the HTML from the start, with no script
 * or folding, so the page is as long as the list makes it. That length matters to the scrolling
 * that comes before acceptance, so shortening the list, or hiding sections behind a button, would
 * change more than the look of the page.
 */
export function termsPage(): string {
  // The first string of an entry becomes the heading and the rest become paragraphs, however many
  // there are: "9. Alennustili" gives one heading and one paragraph, "3. Tilaaminen" one heading
  // and three. An entry with a heading alone also fits the type and would show just that heading.
  // The strings aren't escaped, as they are written here and not taken from the world; a new one
  // that needs & or < has to spell it as HTML. A line break inside a string would show as a space,
  // so a new paragraph needs a string of its own.
  const sections = TERMS.map(
    ([title, ...texts]) => `<h2>${title}</h2>\n${texts.map(text => `<p>${text}</p>`).join('\n')}`,
  );
  // With no options given, the page gets the layout's default accent and no picture, so the text
  // starts right under the title. The title is used for the browser tab as well as for the
  // heading. The line breaks between sections only keep the source readable; the spacing comes
  // from the layout's styles.
  return layout('Käyttöehdot', sections.join('\n'));
}
