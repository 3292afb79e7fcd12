/*
 * Turns a web path into a complete Finnish HTML page. pageAt picks a builder by the first part of
 * the path and hands it the world where the page needs one; the event, venue and shop builders
 * look up the second part as an id and give null when nothing has it, just as pageAt does for an
 * unknown name. Each page ends in layout, which sets the title and body into its frame as they
 * are, so names and descriptions from the world go through escapeHtml or paragraphs here first.
 * Nothing is kept between calls: a page shows the world as it is at that moment.
 */
import type { ProductRecord } from '../../src/api/records';
import { LEVELS } from './guest/membership';
import { escapeHtml, layout, paragraphs } from './pages/layout';
import { invoiceTermsPage, loanTermsPage } from './pages/payLaterTerms';
import { termsPage } from './pages/terms';
import type { World, WorldShop } from './World';

/** The web page at a path ("/ehdot"), as HTML; null when there is none. */
export function pageAt(path: string, world: World): string | null {
  // The path starts with a slash, so the first piece is empty and is skipped: "/tapahtuma/abc"
  // gives the name "tapahtuma" and the id "abc". Missing pieces become empty strings, so "/" ends
  // in the default case, and pieces after the id are ignored.
  const [, name = '', id = ''] = path.split('/');
  switch (name) {
    case 'ehdot':
      return termsPage();
    case 'laskutusehdot':
      return invoiceTermsPage();
    case 'lainaehdot':
      return loanTermsPage();
    case 'tasot':
      return levelsPage();
    case 'analytiikka':
      return analyticsPage(world);
    case 'sponsori':
      return sponsorPage();
    case 'tarjous':
      return offerPage(world);
    case 'tapahtuma':
      return eventPage(world, id);
    case 'paikka':
      return venuePage(world, id);
    case 'myyntipiste':
      return shopPage(world, id);
    default:
      return null;
  }
}

function levelsPage(): string {
  // Rows come in the order of the keys in LEVELS, and its texts go in as HTML. A percent of 10
  // shows as "−10 %", while 0 leaves the cell empty.
  const rows = Object.values(LEVELS).map(
    ({ name, benefits, background, percent }) =>
      `<tr><td><span style="display:inline-block;width:14px;height:14px;border-radius:4px;background:${background}">` +
      `</span> <b>${name}</b></td><td>${benefits}</td><td>${percent > 0 ? `−${percent}&nbsp;%` : ''}</td></tr>`,
  );
  return layout(
    'Jäsentasot',
    `<p>Taso nousee sitä mukaa kuin käyt. Alennus koskee ruokia ja fanituotteita kaikissa myyntipisteissä.</p>
<table>${rows.join('\n')}</table>
<h2>Miten taso nousee?</h2>
<p>Jokainen käyntikerta tuo pisteen, ja kymmenellä pisteellä pääsee seuraavalle tasolle. Jos vuosi menee ilman
käyntejä, taso laskee yhden. Ensimmäisen tason alle ei
putoa kukaan.</p>`,
    { picture: '/img/cards/revontuli.jpg' },
  );
}

/** Made-up sales of the evening, for guests who run the place. */
function analyticsPage({ events }: World): string {
  // Pairs of an hour and the height of its bar, in percent of the 160 pixels below: 92 at 18
  // o'clock is about 147 pixels. The heights are no shares of a whole (they add up to 333), but
  // each has to stay within 0–100 to fit its box.
  const hours = [
    [16, 18],
    [17, 46],
    [18, 92],
    [19, 64],
    [20, 78],
    [21, 35],
  ];
  // The percentage works only because the box around the bar has a fixed height, and flex-end
  // makes the bars stand on the bottom instead of hanging from the top.
  const bars = hours.map(
    ([hour, share]) =>
      `<div style="flex:1;text-align:center"><div style="height:160px;display:flex;align-items:flex-end">` +
      `<div style="width:100%;height:${share}%;background:linear-gradient(#3fc1a5,#12443c);border-radius:6px 6px 0 0">` +
      `</div></div><small>${hour}</small></div>`,
  );
  // Only the name of the first event comes from the world, and it is blank when there are no
  // events. The figures are fixed text and don't follow the orders made in the demo.
  return layout(
    'Illan myynti',
    `<p>${escapeHtml(events[0]?.name ?? '')}</p>
<table>
<tr><td>Tilauksia</td><td><b>1 284</b></td></tr>
<tr><td>Myynti</td><td><b>17 930,50 €</b></td></tr>
<tr><td>Odotusaika keskimäärin</td><td><b>6 min</b></td></tr>
<tr><td>Suosituin tuote</td><td><b>Makkara</b></td></tr>
</table>
<h2>Tilaukset tunneittain</h2>
<div style="display:flex;gap:8px">${bars.join('')}</div>`,
  );
}

export function sponsorHtml(): string {
  return layout(
    'Leipomo Ohrapelto',
    `<p>Avausmaalin tarjoaa Harjusalmen vanhin uuni. Kun kotijoukkue avaa maalinteon, jokainen katsoja saa
ruissämpylän ovelta.</p>
<p><small>Ti–pe 6–17, la 7–14. Myllytie 9, Harjusalmi.</small></p>`,
    { accent: '#8a4b1f', picture: '/img/venues/ohrapelto.jpg' },
  );
}

function sponsorPage(): string {
  return layout(
    'Panimo Harmaa Haikara',
    `<p>Haikara seisoo jäällä yhdellä jalalla, ja niin seisomme mekin Revontulien takana. Arvaa avausmaali ja voita
panimokierros kahdelle.</p>
<p><small>Kierros ja maistelu vain täysi-ikäisille.</small></p>`,
    { accent: '#33434f', picture: '/img/venues/haikara.jpg' },
  );
}

/** Its button puts a product into the cart of the app that shows the page. */
function offerPage(world: World): string {
  // The offer hangs on three fixed ids: the event, a category in one of its features, and a
  // product of the same event. If one of them is renamed in the world, the page still opens, but
  // without its button.
  const data = world.productData['revontulet-korpit'];
  const shop = data?.features.flatMap(feature => feature.categories).find(({ id }) => id === 'tiski1');
  const product = data?.products.find(({ id }) => id === 'paivantarjous');
  return layout(
    'Ottelun ennakko',
    `<p>Korpit on hävinnyt Revontulihallissa viimeksi kolme vuotta sitten, ja siitä puhutaan Harjusalmella yhä.
Tänään kentällä ovat molempien ykkösketjut, ja katsomossa molempien äidit.</p>
<p>Seuraa ainakin tätä: <b>Veikka Harjupuro</b> on tehnyt maalin joka pelissä, jota ennen hän on syönyt makkaran.</p>
${shop && product ? cartButton(shop, product) : ''}`,
    { picture: '/img/events/ottelu.jpg' },
  );
}

/**
 * A price of 4.5 shows as "4,50 €". The message is one string of three parts with slashes between
 * them, so whoever receives it depends on this order: command, shop, product. In the app's web
 * view it goes through ReactNativeWebView, and in a frame to the page around it. Opened in a tab
 * of its own, the page is its own parent and only messages itself.
 */
function cartButton(shop: WorldShop, product: ProductRecord): string {
  return `<h2>${escapeHtml(product.name)} ${product.price.toFixed(2).replace('.', ',')} €</h2>
<p>${escapeHtml(product.shortDescription ?? '')} Nouto: ${escapeHtml(shop.pickupPoint ?? shop.name)}.</p>
<button onclick="addToCart()">Lisää ostoskoriin</button>
<script>
  function addToCart() {
    var message = 'ADD_TO_CART/${shop.id}/${product.id}';
    if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage(message);
    else window.parent.postMessage(message, '*');
  }
</script>`;
}

function eventPage({ events }: World, id: string): string | null {
  const event = events.find(candidate => candidate.id === id);
  if (!event) return null;
  // The title is escaped here because layout doesn't do it. The long description wins over the
  // short one unless it is null or undefined; an empty one counts as given. Arrival, storage and
  // accessibility read the same for each event.
  return layout(
    escapeHtml(event.name),
    `${paragraphs(event.longDescription ?? event.shortDescription ?? '')}
<h2>Saapuminen</h2>
<p>Bussit 4 ja 12 pysähtyvät portin edessä. Pyörille on katos, autoille rajallisesti tilaa: varaa pysäköintilippu
sovelluksesta.</p>
<h2>Säilytys</h2>
<p>Narikka on auki koko tapahtuman ajan. Isot reput jätetään ovelle.</p>
<h2>Esteettömyys</h2>
<p>Pyörätuolipaikat ovat katsomoiden alariveillä ja avustaja pääsee samalla lipulla. Induktiosilmukka toimii
joka katsomossa.</p>
<h2>Liput ja ikäraja</h2>
<p>${escapeHtml(event.priceText ?? 'Vapaa pääsy')}<br>${escapeHtml(event.ageLimitText ?? '')}</p>`,
    { picture: pictureOf(event.imageUrl) },
  );
}

function venuePage({ venues }: World, id: string): string | null {
  const venue = venues.find(candidate => candidate.id === id);
  if (!venue) return null;
  // Without a street the filter drops the first part, so the address doesn't begin with a comma.
  // The second part has at least its space and therefore stays.
  const address = [venue.streetAddress, `${venue.postalCode} ${venue.city}`].filter(Boolean).join(', ');
  // The opening hours are escaped before their line breaks become tags; the other way round, the
  // tags themselves would show as text.
  return layout(
    escapeHtml(venue.name),
    `${paragraphs(venue.longDescription ?? '')}
<h2>Perille</h2>
<p>${escapeHtml(address)}</p>
<h2>Auki</h2>
<p>${escapeHtml(venue.openingHours?.description ?? 'Tapahtumien aikaan').replaceAll('\n', '<br>')}</p>`,
    { picture: pictureOf(venue.imageUrl) },
  );
}

function shopPage({ productData }: World, id: string): string | null {
  // Shops are gathered from the features of each event's data, so one that sells at several events
  // is in the list several times. The find below takes the first of them.
  const shops = Object.values(productData).flatMap(data =>
    data.features.flatMap(({ categories }) => categories),
  );
  const shop = shops.find(candidate => candidate.id === id);
  if (!shop) return null;
  return layout(
    escapeHtml(shop.name),
    `${paragraphs(shop.longDescription ?? shop.shortDescription ?? '')}
<h2>Löydät meidät</h2>
<p>${escapeHtml(shop.pickupPoint ?? '')}</p>`,
    { accent: '#8a4b1f', picture: pictureOf(shop.imageUrl) },
  );
}

/** Pictures that the app carries aren't on the web. */
function pictureOf(imageUrl: string | null | undefined): string {
  // Only a path on this server is kept. Null, undefined and an address that starts otherwise get
  // the stock picture.
  return imageUrl?.startsWith('/') ? imageUrl : '/img/cards/revontuli.jpg';
}
