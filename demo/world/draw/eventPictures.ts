/*
 * Pairs names of event pictures with functions that return the finished drawing as a string, in
 * two galleries that are kept apart because their files go to different folders. Nothing is drawn
 * when the module loads; a scene is built when its function is called. Entries either point
 * straight at a drawing function that needs no arguments, or wrap a general scene in an arrow that
 * supplies its seed, colours and figures. Scenes along the shore also take callbacks that return
 * more drawing for the background and the foreground.
 */
import { DUSK, type Gallery } from './gallery';
import { lakesideConcert } from './scenery/bandshell';
import { bookshelves, record } from './scenery/rooms';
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
} from './scenery/shore';
import { playingField, puck, rink } from './scenery/sports';
import { arenaShow, cinema, stage } from './scenery/stage';
import { market } from './scenery/street';
import { table } from './scenery/table';
import { prop } from './svg';

/** Pictures that the app carries: it knows them as "file://event1". */
export const appEvents: Gallery = {
  event1: rink,
  event2: lakesideConcert,
  event3: () =>
    stage({
      seed: 31,
      wall: ['#2a0d1c', '#7a2a3a'],
      curtain: '#a81f35',
      lamps: ['#ffd28a', '#ff9d7a'],
      performers: [
        ['accordion', 330],
        ['hat', 450, 1.75],
        ['dancer', 585, 1.6],
      ],
      audience: 0.08,
    }),
  event4: () =>
    shore({
      seed: 4,
      hour: 'night',
      y: 300,
      moonAt: [720, 90],
      // Wrapped rather than passed by name, because harbour needs a third argument here, while
      // lanterns below goes in as it is.
      behind: (c, y) => harbour(c, y, true),
      front: lanterns,
    }),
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
      performers: [
        ['violin', 290, 1.5],
        ['violin', 395, 1.5],
        ['cello', 510, 1.55],
        ['cello', 620, 1.5],
      ],
      candles: true,
      audience: 0,
    }),
  event7: arenaShow,
  event8: () =>
    shore({
      seed: 8,
      hour: 'day',
      // The strings are joined in painting order, so both sailboats lie over the harbour. Their
      // heights hang on y and follow it if the shore moves.
      behind: (c, y) =>
        harbour(c, y, false) + sailboat(690, y + 6, 1.3, '#f5b942') + sailboat(800, y + 4, 0.9, '#e8604c'),
      // The boat follows y, but the bank at 486 and the two props have fixed heights. A change of
      // y moves the boat against the quay.
      front: (c, y) =>
        sailboat(250, y + 84, 1.9, '#2f7fc4') +
        bank(c, 486, 'quay') +
        prop('kala', 610, 562, 160) +
        prop('kori', 748, 560, 170),
    }),
};

/**
 * The keys become file names, so ottelu ends up as demo/world/img/events/ottelu.jpg. Renaming a
 * key renames the file.
 */
export const events: Gallery = {
  ottelu: puck,
  elokuvayo: cinema,
  harjujuoksu: ridge,
  koskinauru: () =>
    stage({
      seed: 5,
      wall: ['#2b1420', '#6b2f2a'],
      bricks: true,
      lamps: ['#ffc27a', '#7ac8ff'],
      props: [['mikrofoni', 450, 200]],
      audience: 0.12,
    }),
  jamit: () =>
    stage({
      seed: 9,
      wall: ['#10222b', '#1d4a4f'],
      bricks: true,
      lamps: ['#ff9a5c', '#5ce0d0'],
      strings: true,
      props: [
        ['rumpu', 320, 190],
        ['kitara', 600, 190],
      ],
      performers: [['singer', 455, 1.7]],
    }),
  yllatyskeikka: () =>
    stage({
      seed: 15,
      wall: ['#0d0a1c', '#3a1d5c'],
      curtain: '#4a2c86',
      lamps: ['#c9a0ff', '#ff9ad0'],
      props: [['kysymys', 450, 220]],
      audience: 0,
    }),
  // record is handed over uncalled, since it needs the canvas of the table scene for its gradient.
  levyraati: () => table(12, 'neon', [['mustakissa', 600, 230]], record),
  lyhtytanssit: () =>
    stage({
      seed: 17,
      wall: ['#1d1b45', '#8a4a5c'],
      lamps: ['#ffcf70'],
      strings: true,
      performers: [
        ['dancer', 250, 1.5],
        ['standing', 330, 1.6],
        ['dancer', 560, 1.7],
        ['standing', 640, 1.55],
      ],
      props: [
        ['lyhty', 90, 120],
        ['lyhty', 800, 120],
      ],
      audience: 0,
    }),
  // The true puts a large ball in the foreground where false would put a crowd.
  jalkapallo: () => playingField(18, true),
  runoilta: () => bookshelves(19, ['kirja', 'kahvi', 'kynttila']),
  metsaretki: () =>
    forest(
      20,
      () =>
        prop('reppu', 250, 560, 170) +
        prop('sieni', 660, 566, 110) +
        prop('sieni', 740, 580, 80) +
        prop('karhu', 586, 470, 90),
    ),
  loylyjooga: () =>
    shore({
      seed: 21,
      hour: 'dawn',
      y: 330,
      // With y at 330 the pier is drawn at 390, while the figure stays at 486. Change both
      // together, or the figure leaves the planks.
      front: (c, y) =>
        smoke(c, 240, y + 40) +
        smoke(c, 640, y + 60) +
        pier(y + 60, 450, 150) +
        bather(450, 486, 1.7, 'yoga'),
    }),
  olutkoulu: () =>
    table(22, 'lamplight', [
      ['olut', 200, 200],
      ['olut', 370, 220],
      ['oluet', 560, 230],
      ['rinkeli', 730, 170],
    ]),
  sadonkorjuu: () =>
    table(23, 'garden', [
      ['omena', 150, 170],
      ['leipa', 320, 200],
      ['piirakka', 480, 200],
      ['maissi', 630, 190],
      ['auringonkukka', 780, 200],
    ]),
  'avoimet-pajat': () =>
    table(24, 'daylight', [
      ['lanka', 190, 190],
      ['vasara', 360, 180],
      ['paletti', 540, 200],
      ['kera', 720, 180],
    ]),
  pubivisa: () =>
    table(25, 'lamplight', [
      ['muistio', 250, 200],
      ['kysymys', 450, 230],
      ['oluet', 650, 220],
    ]),
  saunakeikka: () =>
    shore({
      seed: 26,
      hour: 'night',
      northernLights: ['#35f0a5', '#7d5cff'],
      // Smoke comes first, so the house is painted over its lower end.
      behind: (c, y) => smoke(c, 262, y - 118) + house(c, 170, y + 4, 150, 74, '#5a3324', 2),
      // The pier and the figure share x 560. The figure's 470 does not follow y.
      front: (c, y) => pier(y + 40, 560, 130) + bather(560, 470, 1.5, 'sitting'),
    }),
};
