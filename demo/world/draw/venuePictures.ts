/*
 * Maps the names of places, shops and news items to functions that draw their pictures. An entry
 * only chooses a scene and fills in its seed, colours and props; the scenery modules do the
 * drawing. Since the entries are functions, loading the module draws nothing and reads no prop
 * files, and a misspelt prop name shows up only when its picture is made. The seeds written here
 * differ from each other, so no two of these scenes share a run of chance.
 */
import { DUSK, MORNING, NIGHT, type Gallery } from './gallery';
import { bandshell } from './scenery/bandshell';
import { bookshelves, diningRoom } from './scenery/rooms';
import { bank, forest, house, lanterns, pier, sailboat, shore, smoke, steamer } from './scenery/shore';
import { iceHall, playingField } from './scenery/sports';
import { stage } from './scenery/stage';
import { market, shopFront } from './scenery/street';
import { table } from './scenery/table';
import { prop } from './svg';

export const venues: Gallery = {
  revontulihalli: iceHall,
  // Names in "on" and elsewhere here are webp files in the props folder, without the ending.
  halla: () =>
    diningRoom({
      seed: 31,
      wall: ['#1d3a3f', '#2f5a55'],
      view: DUSK,
      lampColour: '#ffc977',
      cloth: '#f3ead8',
      on: ['viini', 'salaatti', 'kynttila', 'keitto'],
    }),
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
  'halla-annos': () =>
    table(33, 'lamplight', [
      ['viini', 190, 200],
      ['annos', 440, 280],
      ['kynttila', 680, 200],
    ]),
  'halla-lava': () =>
    stage({
      seed: 34,
      wall: ['#12282c', '#2f5a55'],
      curtain: '#1f6b62',
      lamps: ['#ffe0a0', '#8ff5dc'],
      props: [['haitari', 450, 190]],
      audience: 0.1,
    }),
  // The front is a callback because the bank and the bandshell need the Canvas that belongs to
  // this picture.
  suvilava: () => shore({ seed: 35, hour: 'day', front: c => bank(c, 430, 'grass') + bandshell(c, 450) }),
  // Two goods go in the left pane, at 250 and 324, and the third beyond the door at 594.
  kuura: () =>
    shopFront({
      seed: 36,
      sign: 'KAHVILA KUURA',
      sky: DUSK,
      wall: '#c9d8dc',
      trim: '#2a4654',
      awning: ['#3f7f94', '#f4f7f5'],
      window: ['voisarvi', 'kakku', 'munkki'],
      outside: ['kasvi', 'pyora'],
    }),
  // "window" is a required field, so an empty shop passes an empty list. Being shut, it has the
  // blue panes and the card on the door, and no light falls on the ground.
  kapy: () =>
    shopFront({
      seed: 37,
      sign: 'KIOSKI KÄPY',
      sky: MORNING,
      wall: '#b98a5a',
      trim: '#5a3a22',
      awning: ['#6b8f4a', '#f6efdc'],
      window: [],
      outside: ['kissa'],
      shut: true,
    }),
  haikara: () =>
    diningRoom({
      seed: 38,
      wall: ['#3a2a24', '#6b4a38'],
      view: NIGHT,
      lampColour: '#ffc46b',
      cloth: '#a87245',
      on: ['olut', 'oluet', 'rinkeli', 'olut'],
      shelf: ['#c98a3a', '#e0b45a', '#8a5a2f', '#5a3a24'],
    }),
  // "night" adds the stars and "neon" the glow behind the sign, here in the first awning colour;
  // neither brings the other. The two popcorn pictures stand in different panes, at 250 and 594.
  tuike: () =>
    shopFront({
      seed: 39,
      sign: 'KINO TUIKE',
      sky: NIGHT,
      wall: '#7a2438',
      trim: '#e8c06a',
      awning: ['#f2b53f', '#c23248'],
      window: ['popcorn', 'projektori', 'popcorn'],
      outside: ['paasylippu'],
      night: true,
      neon: true,
    }),
  utuniemi: () =>
    shore({
      seed: 40,
      hour: 'dawn',
      // Heights are offsets from the y passed in, so the house and its smoke move together with
      // it.
      behind: (c, y) => smoke(c, 330, y - 120) + house(c, 220, y + 4, 190, 80, '#7a4a30', 3),
      front: (c, y) => smoke(c, 600, y + 50) + pier(y + 20, 560, 110),
    }),
  // The 0 for the audience has to be written, or the default of 0.3 would fill the front with a
  // crowd. One lamp gives a single pair of beams and a floor that starts at rgb(129,116,91).
  musiikkitalo: () =>
    stage({
      seed: 41,
      wall: ['#6b4326', '#d9a05c'],
      lamps: ['#ffe2ac'],
      props: [
        ['koskettimet', 450, 240],
        ['viulu', 250, 150],
      ],
      audience: 0,
    }),
  // The callback takes no arguments, as its prop stands at a fixed point: 370 to 570 across, with
  // its foot at 520.
  aittamaki: () => forest(42, () => prop('naamiot', 470, 520, 200)),
  urheilupuisto: () => playingField(43, false),
  // Sizes are wider than the gaps, so neighbours overlap by 10 to 30 and each thing covers the
  // edge of the one before it.
  ohrapelto: () =>
    table(44, 'daylight', [
      ['ruisleipa', 170, 200],
      ['leipa', 350, 220],
      ['voisarvi', 530, 190],
      ['rinkeli', 710, 190],
    ]),
  // The sizes also set the depth: the tomato's foot is at 461.8, the pizza's at 489, so the pizza
  // stands nearest.
  savutorvi: () =>
    table(45, 'lamplight', [
      ['tomaatti', 200, 140],
      ['pizza', 440, 300],
      ['tuli', 700, 230],
    ]),
  ankkurinappi: () =>
    shore({
      seed: 46,
      hour: 'dusk',
      behind: (c, y) => house(c, 150, y + 4, 270, 110, '#b03a30', 4),
      // These feet are fixed heights that go with the bank at 478, not with y. The bank comes
      // first so that the props stand on top of it.
      front: c =>
        bank(c, 478, 'quay', true) +
        prop('ankkuri', 240, 556, 140) +
        prop('munkki', 560, 552, 110) +
        prop('kahvi', 680, 560, 130),
    }),
  ulpukka: () => shore({ seed: 47, hour: 'dusk', y: 372, behind: (c, y) => steamer(c, 420, y + 2) }),
  // The wine spans 675 to 865 and covers the edge of the herbs, which end at 735; swapping the two
  // entries would turn that round.
  siima: () =>
    table(48, 'night', [
      ['sitruuna', 190, 130],
      ['kala', 430, 290],
      ['yrtti', 650, 170],
      ['viini', 770, 190],
    ]),
  lumme: () =>
    shore({
      seed: 49,
      hour: 'night',
      behind: (c, y) => house(c, 260, y + 4, 380, 96, '#d9c49a', 6),
      front: (c, y) => lanterns(c, y + 60),
    }),
  'vanha-saha': () =>
    shore({
      seed: 50,
      hour: 'dusk',
      // The strings join in painting order, so the smoke comes over both houses.
      behind: (c, y) =>
        house(c, 90, y + 4, 300, 140, '#8a4030', 5) +
        house(c, 400, y + 4, 150, 96, '#a8553a', 2) +
        smoke(c, 150, y - 220),
    }),
  marginaali: () => bookshelves(51, ['kirjat', 'teepannu', 'kissa']),
  sarana: () =>
    table(52, 'garden', [
      ['kera', 210, 200],
      ['kori', 430, 240],
      ['lanka', 660, 200],
    ]),
  // The dark wall gives an almost black sign board, rgb(16,22,36), against which the neon
  // lettering stands out.
  yokyopeli: () =>
    shopFront({
      seed: 53,
      sign: 'GRILLI YÖKYÖPELI',
      sky: NIGHT,
      wall: '#23304f',
      trim: '#101728',
      awning: ['#ff5f7a', '#ffd76a'],
      window: ['makkara', 'hampurilainen', 'ranskalaiset'],
      outside: ['pollo'],
      night: true,
      neon: true,
    }),
  kontio: () =>
    shore({
      seed: 54,
      hour: 'day',
      y: 372,
      behind: (c, y) => house(c, 330, y + 4, 230, 86, '#7a4f30', 3, false) + smoke(c, 470, y - 136),
      // Fire and logs share x = 250. The logs come second and lower, at 566 against 544, so they
      // cover the foot of the flames.
      front: c =>
        bank(c, 470, 'grass') +
        prop('tuli', 250, 544, 96) +
        prop('halko', 250, 566, 110) +
        prop('reppu', 680, 566, 130),
    }),
  // Five things fill the table: the guitar, 210 wide at 790, ends at 895, so there is no room left
  // on the right.
  kirppis: () =>
    table(55, 'garden', [
      ['nalle', 160, 190],
      ['radio', 330, 190],
      ['kirjat', 500, 180],
      ['teepannu', 660, 180],
      ['kitara', 790, 210],
    ]),
};

export const shops: Gallery = {
  katsomotarjoilu: () =>
    table(61, 'arena', [
      ['makkara', 250, 220],
      ['limonadi', 450, 230],
      ['popcorn', 640, 220],
    ]),
  tiski1: () =>
    table(62, 'arena', [
      ['hampurilainen', 280, 230],
      ['ranskalaiset', 480, 220],
      ['olut', 670, 220],
    ]),
  // With five things the sizes stay at 190 or less, which keeps the row between 45 and 845.
  tiski2: () =>
    table(63, 'arena', [
      ['taco', 130, 170],
      ['keitto', 290, 190],
      ['pizza', 450, 190],
      ['kakku', 610, 180],
      ['kahvi', 760, 170],
    ]),
  // The fire is the largest, so its foot is the lowest at 483.9, yet the sausage still covers its
  // right edge because it comes later.
  grillikide: () =>
    table(64, 'night', [
      ['maissi', 210, 200],
      ['tuli', 420, 270],
      ['makkara', 630, 230],
    ]),
  lippukauppa: () =>
    table(65, 'arena', [
      ['parkki', 230, 180],
      ['paasylippu', 450, 240],
      ['puhelin', 670, 200],
    ]),
  // The view is a plain list of colours, so a scene can bring its own instead of one of the shared
  // skies.
  lehteribaari: () =>
    diningRoom({
      seed: 66,
      wall: ['#14283c', '#23485a'],
      view: ['#0d2a44', '#5fb0c9', '#e6f5fb'],
      lampColour: '#ffd08a',
      cloth: '#e8eef0',
      on: ['viini', 'keitto', 'pihvi', 'kuohuviini'],
    }),
  fanikauppa: () =>
    table(67, 'arena', [
      ['paita', 200, 210],
      ['nalle', 400, 230],
      ['maila', 590, 210],
      ['sukat', 750, 180],
    ]),
  rantabaari: () =>
    table(68, 'garden', [
      ['drinkki', 300, 230],
      ['olut', 480, 220],
      ['meloni', 660, 190],
    ]),
  // Two stalls of two goods: their centres fall at 118.5 and 331.5, then 568.5 and 781.5, all at
  // the full size of 100.
  ruokakoju: () =>
    market(69, DUSK, [
      ['#e8a33a', ['taco', 'falafel']],
      ['#2f9c8a', ['vohveli', 'jaatelo']],
    ]),
  valiaika: () =>
    table(70, 'lamplight', [
      ['kuohuviini', 270, 230],
      ['kakku', 470, 210],
      ['kahvi', 660, 190],
    ]),
};

export const news: Gallery = {
  // The skates end at 450 and the stick begins at 480, so here the order does not matter.
  jaa: () =>
    table(81, 'arena', [
      ['luistimet', 320, 260],
      ['maila', 600, 240],
    ]),
  laituri: () =>
    shore({
      seed: 82,
      hour: 'dusk',
      // The boats come before the quay, which covers them where they meet, and the bandshell goes
      // on last. The smaller boat sits 30 higher, which makes it look further away.
      front: (c, y) =>
        sailboat(640, y + 60, 1.6, '#ffcf8a') +
        sailboat(780, y + 30, 1, '#ff8a6b') +
        bank(c, 470, 'quay', true) +
        bandshell(c, 260),
    }),
};
