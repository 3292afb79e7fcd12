/*
 * Holds the offers that pages are put together from, one list for each kind of occasion, and
 * builds the list for places where one orders ahead. An offer is a feature record with the ids of
 * the shops behind it, if it has any. `TICKETS` and `EVENT_INFO` are single objects placed in
 * several lists, and `MATCH` takes in the whole of `ARENA`, so a change to a shared offer shows in
 * every list that holds it.
 */
import type { FeatureRecord } from '../../../src/api/records';
import type { ShopId } from './shops';

/** One thing to do on a page, and the shops behind it. Its `id` needs to be unique on that page only. */
export type Offer = FeatureRecord & { shops?: ShopId[] };

/**
 * Has neither a target nor shops. A list that includes it must not use the id `liput` for another
 * offer.
 */
const TICKETS: Offer = {
  id: 'liput',
  name: 'Omat liput',
  shortDescription: 'Näytä lippu portilla',
  icon: 'confirmation-number',
  type: 'core/tickets',
};
/**
 * Shared by `MATCH`, `OUTDOORS` and `THEATRE`; the other lists do without it.
 */
const EVENT_INFO: Offer = {
  id: 'tietoa',
  name: 'Hyvä tietää',
  shortDescription: 'Saapuminen, säilytys ja esteettömyys',
  icon: 'info',
  type: 'core/eventinfo',
};

/** What every event in the ice hall offers. */
export const ARENA: Offer[] = [
  {
    id: 'paikalle',
    name: 'Tilaa paikallesi',
    shortDescription: 'Katsomotarjoilu tuo perille',
    icon: 'event-seat',
    type: 'core/products',
    target: 'SEAT',
    shops: ['katsomotarjoilu'],
  },
  {
    id: 'nouto',
    name: 'Nouda tiskiltä',
    shortDescription: 'Ohita jono, nouda valmiina',
    icon: 'fastfood',
    type: 'core/products',
    target: '{"deliveryType":"PICKUP"}',
    shops: ['tiski1', 'tiski2', 'grillikide'],
  },
  {
    id: 'sahkoiset',
    name: 'Liput ja parkki',
    shortDescription: 'Heti puhelimeesi',
    icon: 'local-parking',
    type: 'core/products',
    target: 'VIRTUAL',
    shops: ['lippukauppa'],
  },
  {
    id: 'ravintolat',
    name: 'Hallin ravintolat',
    shortDescription: 'Lehteribaari ja aitiot',
    icon: 'restaurant',
    type: 'core/restaurants',
    target: 'PICKUP',
    shops: ['lehteribaari', 'aitiotarjoilu'],
  },
  {
    id: 'fanituotteet',
    name: 'Fanituotteet',
    shortDescription: 'Kaulaliinat, paidat ja julisteet',
    icon: 'local-mall',
    type: 'core/merchandise',
    target: 'PICKUP',
    shops: ['fanikauppa', 'fanikarry'],
  },
];

export const MATCH: Offer[] = [
  ...ARENA,
  {
    id: 'jatkopaikka',
    name: 'Jatkopaikka',
    shortDescription: 'Avautuu pelin jälkeen',
    icon: 'nightlight-round',
    type: 'core/products',
    target: 'PICKUP',
    shops: [],
  },
  {
    id: 'avausmaali',
    name: 'Arvaa avausmaali',
    shortDescription: 'Kuka osuu ja milloin?',
    icon: 'timer',
    type: 'game/openinggoal',
    target: JSON.stringify({
      backgroundUrl: '/img/events/ottelu.jpg',
      description: 'Veikkaa illan ensimmäisen maalin tekijä ja aika. Osuneiden kesken arvomme pelipaidan.',
    }),
  },
  {
    id: 'kokoonpanot',
    name: 'Kokoonpanot',
    shortDescription: 'Ketjut ja maalivahdit',
    icon: 'groups',
    type: 'event/lineup',
    target: JSON.stringify({ backgroundUrl: '/img/cards/jaa.jpg' }),
  },
  {
    id: 'pelaajat',
    name: 'Pelaajakortit',
    shortDescription: 'Molemmat joukkueet',
    icon: 'assignment-ind',
    type: 'event/players',
    target: JSON.stringify({ backgroundUrl: '/img/cards/jaa.jpg' }),
  },
  TICKETS,
  {
    id: 'edut',
    name: 'Illan edut',
    shortDescription: 'Raaputa, näytä, nauti',
    icon: 'local-offer',
    type: 'core/coupons',
  },
  {
    id: 'ennakko',
    name: 'Ottelun ennakko',
    shortDescription: 'Jutut ja tarjous pelin ajaksi',
    icon: 'menu-book',
    type: 'core/webview',
    target: '/tarjous',
  },
  {
    id: 'radio',
    name: 'Otteluradio',
    shortDescription: 'Selostus suorana toisessa sovelluksessa',
    icon: 'headset',
    type: 'core/openapp',
    target: JSON.stringify({ url: 'otteluradio://kanava/1', id: 'fi.esimerkki.otteluradio' }),
  },
  EVENT_INFO,
];

/**
 * One offer covers two shops here, where `ARENA` splits its shops over several offers. A plain
 * word such as `PICKUP` begins with neither `{` nor `/`, so it reaches the app unchanged.
 */
export const OUTDOORS: Offer[] = [
  {
    id: 'juomat',
    name: 'Rantabaari ja ruokakoju',
    shortDescription: 'Tilaa nurmelta, nouda luukulta',
    icon: 'local-bar',
    type: 'core/products',
    target: 'PICKUP',
    shops: ['rantabaari', 'ruokakoju'],
  },
  TICKETS,
  EVENT_INFO,
];

/**
 * `valiaika` is both the offer's id and a shop's id. The two don't clash: the first has to be
 * unique on its page only, the second is checked against `ShopId`.
 */
export const THEATRE: Offer[] = [
  {
    id: 'valiaika',
    name: 'Väliaikatarjoilu',
    shortDescription: 'Katettuna, kun esirippu laskee',
    icon: 'local-cafe',
    type: 'core/products',
    target: 'PICKUP',
    shops: ['valiaika'],
  },
  TICKETS,
  EVENT_INFO,
];

/**
 * The target is `SEAT` here, not `PICKUP` as in the two lists above.
 */
export const PLAYING_FIELD: Offer[] = [
  {
    id: 'penkille',
    name: 'Tilaa penkille',
    shortDescription: 'Kenttäkioskin herkut',
    icon: 'event-seat',
    type: 'core/products',
    target: 'SEAT',
    shops: ['kenttakioski'],
  },
  TICKETS,
];

/**
 * Built like `PLAYING_FIELD`, with its own shop behind the `SEAT` offer.
 */
export const SHIP: Offer[] = [
  {
    id: 'kannelle',
    name: 'Tilaa kannelle',
    shortDescription: 'Kahvit pöytään matkan aikana',
    icon: 'directions-boat',
    type: 'core/products',
    target: 'SEAT',
    shops: ['kansitarjoilu'],
  },
  TICKETS,
];

/** The counters of a café, a bar or a restaurant. */
export function orderAhead(...shops: ShopId[]): Offer[] {
  // Each call makes a new offer with its own `shops` array: `orderAhead('tiski1', 'tiski2')` gives
  // one offer with both shops, not two offers. The id is fixed, and `ARENA` uses `nouto` as well,
  // so this result can't share a page with `ARENA` or with that of a second call.
  return [
    {
      id: 'nouto',
      name: 'Tilaa ja nouda',
      shortDescription: 'Valmiina, kun tulet',
      icon: 'shopping-basket',
      type: 'core/products',
      target: 'PICKUP',
      shops,
    },
  ];
}

/**
 * Holds the same `TICKETS` object as the longer lists, not a copy.
 */
export const TICKETS_ONLY: Offer[] = [TICKETS];
