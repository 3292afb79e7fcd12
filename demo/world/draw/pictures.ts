import { bandshell, lakesideConcert, rink } from './eventScenes';
import { bookshelves, diningRoom, iceHall, playingField, puck, record } from './places';
import {
  bank,
  bather,
  forest,
  harbour,
  house,
  lanterns,
  pier,
  ridge,
  sailboat,
  shore,
  smoke,
  steamer,
} from './shore';
import { arenaShow, cinema, stage } from './stage';
import { market, shopFront } from './street';
import { cider, pictogram, recoloured, SIZE, waterBottle, whiteWine } from './products';
import { HEIGHT, prop, WIDTH } from './svg';
import { table } from './table';

export type Picture = { svg: string; width: number; height: number; quality?: number };
type Gallery = Record<string, () => string>;

const DUSK = ['#1d1b45', '#6b3f7c 55%', '#f08f6a'];
const NIGHT = ['#050818', '#16264f 60%', '#3a3f6b'];
const MORNING = ['#8fb8d4', '#f6dcb0'];

/** Pictures that the app carries: it knows them as "file://event1". */
const appEvents: Gallery = {
  event1: rink,
  event2: lakesideConcert,
  event3: () =>
    stage({
      seed: 31,
      wall: ['#2a0d1c', '#7a2a3a'],
      curtain: '#a81f35',
      lamps: ['#ffd28a', '#ff9d7a'],
      performers: [['accordion', 330], ['hat', 450, 1.75], ['dancer', 585, 1.6]],
      audience: 0.08,
    }),
  event4: () => shore({ seed: 4, hour: 'night', y: 300, moonAt: [720, 90], behind: (c, y) => harbour(c, y, true), front: lanterns }),
  event5: () =>
    market(5, DUSK, [
      ['#d8433f', ['tomaatti', 'porkkana', 'peruna']],
      ['#2f9c8a', ['ruisleipa', 'juusto', 'leipa']],
      ['#e8a33a', ['keitto', 'makkara', 'maissi']],
    ]),
  event6: () =>
    stage({
      seed: 62,
      wall: ['#140c10', '#4a2a1c'],
      lamps: ['#ffb35c'],
      performers: [['violin', 290, 1.5], ['violin', 395, 1.5], ['cello', 510, 1.55], ['cello', 620, 1.5]],
      candles: true,
      audience: 0,
    }),
  event7: arenaShow,
  event8: () =>
    shore({
      seed: 8,
      hour: 'day',
      behind: (c, y) => harbour(c, y, false) + sailboat(690, y + 6, 1.3, '#f5b942') + sailboat(800, y + 4, 0.9, '#e8604c'),
      front: (c, y) => sailboat(250, y + 84, 1.9, '#2f7fc4') + bank(c, 486, 'quay') + prop('kala', 610, 562, 160) + prop('kori', 748, 560, 170),
    }),
};

const events: Gallery = {
  ottelu: puck,
  elokuvayo: cinema,
  harjujuoksu: ridge,
  koskinauru: () =>
    stage({ seed: 5, wall: ['#2b1420', '#6b2f2a'], bricks: true, lamps: ['#ffc27a', '#7ac8ff'], props: [['mikrofoni', 450, 200]], audience: 0.12 }),
  jamit: () =>
    stage({
      seed: 9,
      wall: ['#10222b', '#1d4a4f'],
      bricks: true,
      lamps: ['#ff9a5c', '#5ce0d0'],
      strings: true,
      props: [['rumpu', 320, 190], ['kitara', 600, 190]],
      performers: [['singer', 455, 1.7]],
    }),
  yllatyskeikka: () =>
    stage({ seed: 15, wall: ['#0d0a1c', '#3a1d5c'], curtain: '#4a2c86', lamps: ['#c9a0ff', '#ff9ad0'], props: [['kysymys', 450, 220]], audience: 0 }),
  levyraati: () => table(12, 'neon', [['mustakissa', 600, 230]], record),
  lyhtytanssit: () =>
    stage({
      seed: 17,
      wall: ['#1d1b45', '#8a4a5c'],
      lamps: ['#ffcf70'],
      strings: true,
      performers: [['dancer', 250, 1.5], ['standing', 330, 1.6], ['dancer', 560, 1.7], ['standing', 640, 1.55]],
      props: [['lyhty', 90, 120], ['lyhty', 800, 120]],
      audience: 0,
    }),
  jalkapallo: () => playingField(18, true),
  runoilta: () => bookshelves(19, ['kirja', 'kahvi', 'kynttila']),
  metsaretki: () => forest(20, () => prop('reppu', 250, 560, 170) + prop('sieni', 660, 566, 110) + prop('sieni', 740, 580, 80) + prop('karhu', 586, 470, 90)),
  loylyjooga: () => shore({ seed: 21, hour: 'dawn', y: 330, front: (c, y) => smoke(c, 240, y + 40) + smoke(c, 640, y + 60) + pier(y + 60, 450, 150) + bather(450, 486, 1.7, 'yoga') }),
  olutkoulu: () => table(22, 'lamplight', [['olut', 200, 200], ['olut', 370, 220], ['oluet', 560, 230], ['rinkeli', 730, 170]]),
  sadonkorjuu: () => table(23, 'garden', [['omena', 150, 170], ['leipa', 320, 200], ['piirakka', 480, 200], ['maissi', 630, 190], ['auringonkukka', 780, 200]]),
  'avoimet-pajat': () => table(24, 'daylight', [['lanka', 190, 190], ['vasara', 360, 180], ['paletti', 540, 200], ['kera', 720, 180]]),
  pubivisa: () => table(25, 'lamplight', [['muistio', 250, 200], ['kysymys', 450, 230], ['oluet', 650, 220]]),
  saunakeikka: () =>
    shore({
      seed: 26,
      hour: 'night',
      northernLights: ['#35f0a5', '#7d5cff'],
      behind: (c, y) => smoke(c, 262, y - 118) + house(c, 170, y + 4, 150, 74, '#5a3324', 2),
      front: (c, y) => pier(y + 40, 560, 130) + bather(560, 470, 1.5, 'sitting'),
    }),
};

const venues: Gallery = {
  revontulihalli: iceHall,
  halla: () =>
    diningRoom({ seed: 31, wall: ['#1d3a3f', '#2f5a55'], view: DUSK, lampColour: '#ffc977', cloth: '#f3ead8', on: ['viini', 'salaatti', 'kynttila', 'keitto'] }),
  'halla-baari': () =>
    diningRoom({
      seed: 32,
      wall: ['#2a1518', '#4a2620'],
      view: NIGHT,
      lampColour: '#ffb85c',
      cloth: '#7a4a30',
      on: ['olut', 'drinkki', 'mustakissa', 'viini'],
      shelf: ['#3f7a4a', '#a8612f', '#d9b45a', '#7a2f3a', '#5a8fa8'],
    }),
  'halla-annos': () => table(33, 'lamplight', [['viini', 190, 200], ['annos', 440, 280], ['kynttila', 680, 200]]),
  'halla-lava': () =>
    stage({ seed: 34, wall: ['#12282c', '#2f5a55'], curtain: '#1f6b62', lamps: ['#ffe0a0', '#8ff5dc'], props: [['haitari', 450, 190]], audience: 0.1 }),
  suvilava: () =>
    shore({ seed: 35, hour: 'day', front: c => bank(c, 430, 'grass') + bandshell(c, 450) }),
  kuura: () =>
    shopFront({ seed: 36, sign: 'KAHVILA KUURA', sky: DUSK, wall: '#c9d8dc', trim: '#2a4654', awning: ['#3f7f94', '#f4f7f5'], window: ['voisarvi', 'kakku', 'munkki'], outside: ['kasvi', 'pyora'] }),
  kapy: () =>
    shopFront({ seed: 37, sign: 'KIOSKI KÄPY', sky: MORNING, wall: '#b98a5a', trim: '#5a3a22', awning: ['#6b8f4a', '#f6efdc'], window: [], outside: ['kissa'], shut: true }),
  haikara: () =>
    diningRoom({ seed: 38, wall: ['#3a2a24', '#6b4a38'], view: NIGHT, lampColour: '#ffc46b', cloth: '#a87245', on: ['olut', 'oluet', 'rinkeli', 'olut'], shelf: ['#c98a3a', '#e0b45a', '#8a5a2f', '#5a3a24'] }),
  tuike: () =>
    shopFront({ seed: 39, sign: 'KINO TUIKE', sky: NIGHT, wall: '#7a2438', trim: '#e8c06a', awning: ['#f2b53f', '#c23248'], window: ['popcorn', 'projektori', 'popcorn'], outside: ['paasylippu'], night: true, neon: true }),
  utuniemi: () =>
    shore({ seed: 40, hour: 'dawn', behind: (c, y) => smoke(c, 330, y - 120) + house(c, 220, y + 4, 190, 80, '#7a4a30', 3), front: (c, y) => smoke(c, 600, y + 50) + pier(y + 20, 560, 110) }),
  musiikkitalo: () =>
    stage({ seed: 41, wall: ['#6b4326', '#d9a05c'], lamps: ['#ffe2ac'], props: [['koskettimet', 450, 240], ['viulu', 250, 150]], audience: 0 }),
  aittamaki: () => forest(42, () => prop('naamiot', 470, 520, 200)),
  urheilupuisto: () => playingField(43, false),
  ohrapelto: () => table(44, 'daylight', [['ruisleipa', 170, 200], ['leipa', 350, 220], ['voisarvi', 530, 190], ['rinkeli', 710, 190]]),
  savutorvi: () => table(45, 'lamplight', [['tomaatti', 200, 140], ['pizza', 440, 300], ['tuli', 700, 230]]),
  ankkurinappi: () =>
    shore({ seed: 46, hour: 'dusk', behind: (c, y) => house(c, 150, y + 4, 270, 110, '#b03a30', 4), front: c => bank(c, 478, 'quay', true) + prop('ankkuri', 240, 556, 140) + prop('munkki', 560, 552, 110) + prop('kahvi', 680, 560, 130) }),
  ulpukka: () => shore({ seed: 47, hour: 'dusk', y: 372, behind: (c, y) => steamer(c, 420, y + 2) }),
  siima: () => table(48, 'night', [['sitruuna', 190, 130], ['kala', 430, 290], ['yrtti', 650, 170], ['viini', 770, 190]]),
  lumme: () =>
    shore({ seed: 49, hour: 'night', behind: (c, y) => house(c, 260, y + 4, 380, 96, '#d9c49a', 6), front: (c, y) => lanterns(c, y + 60) }),
  'vanha-saha': () =>
    shore({ seed: 50, hour: 'dusk', behind: (c, y) => house(c, 90, y + 4, 300, 140, '#8a4030', 5) + house(c, 400, y + 4, 150, 96, '#a8553a', 2) + smoke(c, 150, y - 220) }),
  marginaali: () => bookshelves(51, ['kirjat', 'teepannu', 'kissa']),
  sarana: () => table(52, 'garden', [['kera', 210, 200], ['kori', 430, 240], ['lanka', 660, 200]]),
  yokyopeli: () =>
    shopFront({ seed: 53, sign: 'GRILLI YÖKYÖPELI', sky: NIGHT, wall: '#23304f', trim: '#101728', awning: ['#ff5f7a', '#ffd76a'], window: ['makkara', 'hampurilainen', 'ranskalaiset'], outside: ['pollo'], night: true, neon: true }),
  kontio: () =>
    shore({ seed: 54, hour: 'day', y: 372, behind: (c, y) => house(c, 330, y + 4, 230, 86, '#7a4f30', 3, false) + smoke(c, 470, y - 136), front: c => bank(c, 470, 'grass') + prop('tuli', 250, 544, 96) + prop('halko', 250, 566, 110) + prop('reppu', 680, 566, 130) }),
  kirppis: () => table(55, 'garden', [['nalle', 160, 190], ['radio', 330, 190], ['kirjat', 500, 180], ['teepannu', 660, 180], ['kitara', 790, 210]]),
};

/** Pictures that the app carries: it knows them as "file://hotdog". */
const appProducts: Gallery = {
  hotdog: () => pictogram('makkara'),
  bottle: waterBottle,
  beer: () => pictogram('olut'),
  cider,
  hamburger: () => pictogram('hampurilainen'),
  redwine: () => pictogram('viini'),
  soda: () => pictogram('limonadi'),
  whitewine: whiteWine,
};

const products: Gallery = {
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
  kaulaliina: () => recoloured('kaulaliina', 175),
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
  paivantarjous: () => pictogram('makkara', 'kahvi', 'munkki'),
};

function inFolder(folder: string, gallery: Gallery): Record<string, () => Picture> {
  return Object.fromEntries(
    Object.entries(gallery).map(([name, draw]) => [`${folder}/${name}.jpg`, () => ({ svg: draw(), width: WIDTH, height: HEIGHT })]),
  );
}

function asProducts(folder: string, gallery: Gallery): Record<string, () => Picture> {
  return Object.fromEntries(
    Object.entries(gallery).map(([name, draw]) => [`${folder}/${name}.png`, () => ({ svg: draw(), width: SIZE, height: SIZE })]),
  );
}

/** By the file's place in the repository. */
export const PICTURES: Record<string, () => Picture> = {
  ...inFolder('assets/images/events', appEvents),
  ...inFolder('demo/world/img/events', events),
  ...inFolder('demo/world/img/venues', venues),
  ...asProducts('assets/images/products', appProducts),
  ...asProducts('demo/world/img/products', products),
};
