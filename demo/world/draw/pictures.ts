/*
 * Gathers every picture into one table, from the file's path to a function that gives the SVG text
 * and its size in pixels. Galleries hold bare names and functions that return strings; the helpers
 * here add folder, extension and size. The drawing itself waits until an entry is called, so
 * loading the table stays cheap.
 */
import { makeMatchday } from '../catalogue/matchday';
import { LEVELS } from '../guest/membership';
import { ICON, icon, LOGO, logo } from './brand';
import {
  auroraPage,
  cardFace,
  FACE,
  frostPage,
  hallMap,
  icePage,
  MAP,
  PAGE,
  PORTRAIT,
  portrait,
  warmPage,
} from './cards';
import { appEvents, events } from './eventPictures';
import type { Gallery } from './gallery';
import { SIZE } from './pictograms';
import { appProducts, coupons, products } from './productPictures';
import { HEIGHT, WIDTH } from './svg';
import { news, shops, venues } from './venuePictures';

type Picture = { svg: string; width: number; height: number };

/**
 * Keyed by teamId. The lookup in portraits is asserted with !, so each team in that line-up needs
 * its entry here.
 */
const TEAM_COLOURS: Record<string, [string, string, string]> = {
  revontulet: ['#129a80', '#bff5e4', '#0b3b4a'],
  korpit: ['#23232e', '#e8b85a', '#3a1d2a'],
};

function portraits(): Record<string, () => Picture> {
  const { players } = makeMatchday(0, 0).lineups['revontulet-korpit']!;
  // The index counts players left after the filter and runs round 22 faces: index 22 gets face 1
  // again. Giving an earlier player an imageUrl therefore shifts the faces after him. The path is
  // made from the id, not from imageUrl.
  return Object.fromEntries(
    players
      .filter(({ imageUrl }) => imageUrl)
      .map(({ id, teamId, number }, index) => [
        `demo/world/img/players/${id}.jpg`,
        () => ({ svg: portrait((index % 22) + 1, String(number), TEAM_COLOURS[teamId]!), ...PORTRAIT }),
      ]),
  );
}

/**
 * Names without a folder, which PICTURES adds. One more page appears for each entry of LEVELS,
 * named by its key.
 */
const cards: Record<string, () => Picture> = {
  'revontuli.jpg': () => ({ svg: auroraPage(), ...PAGE }),
  'lammin.jpg': () => ({ svg: warmPage(), ...PAGE }),
  'jaa.jpg': () => ({ svg: icePage(), ...PAGE }),
  'kortti-sininen.jpg': () => ({ svg: cardFace(['#1f5f94', '#0b2038']), ...FACE }),
  ...Object.fromEntries(
    Object.entries(LEVELS).map(([level, { background }]) => [
      `taso${level}.jpg`,
      () => ({ svg: frostPage(background), ...PAGE }),
    ]),
  ),
};

function inFolder(folder: string, gallery: Gallery): Record<string, () => Picture> {
  // draw is called inside the new function, not here.
  return Object.fromEntries(
    Object.entries(gallery).map(([name, draw]) => [
      `${folder}/${name}.jpg`,
      () => ({ svg: draw(), width: WIDTH, height: HEIGHT }),
    ]),
  );
}

/**
 * Like inFolder, but for square png files. The size has to be the SIZE that the pictograms use for
 * their canvas.
 */
function asProducts(folder: string, gallery: Gallery): Record<string, () => Picture> {
  return Object.fromEntries(
    Object.entries(gallery).map(([name, draw]) => [
      `${folder}/${name}.png`,
      () => ({ svg: draw(), width: SIZE, height: SIZE }),
    ]),
  );
}

/** By the file's place in the repository. */
export const PICTURES: Record<string, () => Picture> = {
  'assets/images/icon.png': () => ({ svg: icon(), ...ICON }),
  'assets/images/logo.png': () => ({ svg: logo(), ...LOGO }),
  ...inFolder('assets/images/events', appEvents),
  ...inFolder('demo/world/img/events', events),
  ...inFolder('demo/world/img/venues', venues),
  ...inFolder('demo/world/img/shops', shops),
  ...inFolder('demo/world/img/news', news),
  ...inFolder('demo/world/img/coupons', coupons),
  ...Object.fromEntries(Object.entries(cards).map(([name, draw]) => [`demo/world/img/cards/${name}`, draw])),
  ...portraits(),
  'demo/world/img/shops/kartta.png': () => ({ svg: hallMap(), ...MAP }),
  ...asProducts('assets/images/products', appProducts),
  ...asProducts('demo/world/img/products', products),
};
