/*
 * Names the product and coupon pictures and says what each one shows. Product entries are
 * functions that build a square pictogram when called, while coupons are derived from a table of
 * things and colour pairs. The key becomes the file name and the argument names the prop, so the
 * two need not agree. Several products share a prop in this way.
 */
import type { Gallery } from './gallery';
import { cider, pictogram, recoloured, waterBottle, whiteWine } from './pictograms';
import { offer } from './scenery/table';

/** Pictures that the app carries: it knows them as "file://hotdog". */
export const appProducts: Gallery = {
  // The key is the name the app asks for, and the prop has its own name, so either can change
  // without the other.
  hotdog: () => pictogram('makkara'),
  bottle: waterBottle,
  beer: () => pictogram('olut'),
  cider,
  hamburger: () => pictogram('hampurilainen'),
  redwine: () => pictogram('viini'),
  soda: () => pictogram('limonadi'),
  whitewine: whiteWine,
};

export const products: Gallery = {
  // Order matters with two things: the first stands low on the left, the second is raised on the
  // right and painted over it.
  grillilautanen: () => pictogram('kana', 'maissi'),
  kasvisburgeri: () => pictogram('hampurilainen', 'yrtti'),
  ranskalaiset: () => pictogram('ranskalaiset'),
  kanakori: () => pictogram('kana'),
  pizzapala: () => pictogram('pizza'),
  falafelrulla: () => pictogram('falafel'),
  tacot: () => pictogram('taco'),
  voileipa: () => pictogram('voileipa'),
  lohikeitto: () => pictogram('keitto'),
  salaatti: () => pictogram('salaatti'),
  sieniohratto: () => pictogram('pannu'),
  haudutettunauta: () => pictogram('pihvi'),
  maissi: () => pictogram('maissi'),
  suolarinkeli: () => pictogram('rinkeli'),
  popcorn: () => pictogram('popcorn'),
  muikut: () => pictogram('kala'),
  munkki: () => pictogram('munkki'),
  voisarvi: () => pictogram('voisarvi'),
  mustikkapiirakka: () => pictogram('piirakka', 'mustikka'),
  mansikkakakku: () => pictogram('kakku'),
  vohveli: () => pictogram('vohveli'),
  jaatelo: () => pictogram('jaatelo'),
  suklaakeksi: () => pictogram('keksi'),
  suklaalevy: () => pictogram('suklaa'),
  karkkipussi: () => pictogram('karkki'),
  kahvi: () => pictogram('kahvi'),
  tee: () => pictogram('tee'),
  jaakahvi: () => pictogram('jaakahvi'),
  pillimehu: () => pictogram('mehu'),
  maito: () => pictogram('maito'),
  olutkannu: () => pictogram('oluet'),
  kuohuviini: () => pictogram('kuohuviini'),
  marjadrinkki: () => pictogram('drinkki'),
  // Turns the prop's hue by 175 degrees, nearly to the opposite colour. Greys and white stay as
  // they are.
  kaulaliina: () => recoloured('kaulaliina', 175),
  // A negative angle turns the other way round the wheel.
  lippis: () => recoloured('lippis', -35),
  fanipaita: () => recoloured('paita', 40),
  kausijuliste: () => pictogram('juliste'),
  pikkumaila: () => pictogram('maila'),
  villasukat: () => pictogram('sukat'),
  nalle: () => pictogram('nalle'),
  torvi: () => pictogram('torvi'),
  sahkoinenohjelma: () => pictogram('puhelin'),
  seisomapaikka: () => pictogram('lippu'),
  narikka: () => pictogram('takki'),
  pysakointi: () => pictogram('parkki'),
  lahjakortti: () => pictogram('lahja'),
  // With three things each takes 0.6 of the square, and the middle one is raised between the
  // others.
  paivantarjous: () => pictogram('makkara', 'kahvi', 'munkki'),
};

/**
 * The pairs are typed as tuples because OFFERS asks for exactly two colours; without the type they
 * would be inferred as string[] and be refused.
 */
const RED: [string, string] = ['#ff8a7a', '#8a1f3a'];
const BLUE: [string, string] = ['#7ac8ff', '#153a78'];
const GREEN: [string, string] = ['#7de0a8', '#12564a'];
const GOLD: [string, string] = ['#ffd56b', '#a8521f'];
const PURPLE: [string, string] = ['#d0a0ff', '#46217a'];

/** What each offer is about, on a stand of its own. */
const OFFERS: Record<string, [thing: string, colours: [string, string]]> = {
  kahvi: ['kahvi', GOLD],
  munkki: ['munkki', PURPLE],
  fanituotteet: ['paita', GREEN],
  raaputus: ['kana', RED],
  limonadi: ['limonadi', BLUE],
  lahja: ['lahja', PURPLE],
  liput: ['paasylippu', BLUE],
  hampurilainen: ['hampurilainen', GREEN],
  kakku: ['kakku', RED],
  popcorn: ['popcorn', BLUE],
  jaatelo: ['jaatelo', PURPLE],
  lohikeitto: ['keitto', GREEN],
  voisarvi: ['voisarvi', BLUE],
  pizza: ['pizza', GREEN],
  narikka: ['takki', BLUE],
  parkki: ['parkki', GOLD],
  vohveli: ['vohveli', RED],
  makkara: ['makkara', BLUE],
  kaakao: ['tee', GREEN],
  torvi: ['torvi', PURPLE],
};

/**
 * The seed comes from the place in OFFERS: kahvi gets 300, munkki 301 and torvi, the twentieth,
 * 319. Add new offers at the end, because one put in the middle changes the seed of all that
 * follow.
 */
export const coupons: Gallery = Object.fromEntries(
  Object.entries(OFFERS).map(([name, [thing, colours]], index) => [
    name,
    () => offer(300 + index, thing, colours),
  ]),
);
