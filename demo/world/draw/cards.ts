/*
 * Draws page backgrounds, a card face, player portraits and a map of the ice hall as SVG strings.
 * Each function makes a Canvas of its own size, joins shapes into one string and wraps it with
 * c.svg. Later pieces paint over earlier ones, so the order of the joined parts is the order of
 * the layers.
 */
import { bokeh, glow } from './scenery/lights';
import { aurora, firs, hills, sky, stars } from './scenery/nature';
import { text } from './scenery/street';
import { Canvas, ellipse, group, LIGHT, line, prop, rect, shape } from './svg';

/** Backgrounds of whole pages: as tall as a phone. */
export const PAGE = { width: 600, height: 1100 };

/**
 * Hills and firs come last so that they stand in front of the sky and the lights.
 */
export function auroraPage(): string {
  const c = new Canvas(201, PAGE.width, PAGE.height);
  return c.svg(
    sky(c, ['#040716', '#0b2344 55%', '#144a5a']) +
      stars(c, 160, 800) +
      aurora(c, 420, 420, ['#35f0a5', '#7d5cff'], 0.8) +
      aurora(c, 700, 380, ['#4ad8ff', '#35f0a5'], 0.5) +
      hills(c, 980, 90, '#0a2234') +
      firs(c, 1010, 38, [60, 150], '#05111d'),
  );
}

/**
 * The shapes repeat the 600 by 1100 of PAGE as plain numbers, so a new page size has to be changed
 * in them too.
 */
export function warmPage(): string {
  const c = new Canvas(202, PAGE.width, PAGE.height);
  return c.svg(
    rect(0, 0, 600, 1100, c.gradient(['#3a1630', '#8a3a3f 45%', '#e0844f', '#4a2030'])) +
      glow(c, 300, 640, 560, '#ffd08a', 0.5) +
      bokeh(c, 60, [0, 0, 600, 1100], ['#ffcf8a', '#ff9a6b', '#ffe6bd'], [8, 54]),
  );
}

export function icePage(): string {
  const c = new Canvas(203, PAGE.width, PAGE.height);
  return c.svg(
    rect(0, 0, 600, 1100, c.gradient(['#0b2038', '#1f6a86 50%', '#0d2a44'])) +
      glow(c, 300, 420, 620, '#a8ecff', 0.5) +
      c.many(70, () => {
        // Cracks may start up to 100 left of the page; each runs at least 180 to the right, so
        // even those reach into view.
        const [x, y] = [c.between(-100, 600), c.between(0, 1100)];
        return line(
          `M${x} ${y}q${c.between(60, 160)} ${c.between(-30, 30)} ${c.between(180, 380)} ${c.between(-60, 60)}`,
          '#eafaff',
          c.between(0.6, 2.6),
          `opacity="${c.between(0.08, 0.4)}"`,
        );
      }),
  );
}

/** Frost growing in from the corners, in the colour of a member's level. */
export function frostPage(colour: string): string {
  const c = new Canvas(204, PAGE.width, PAGE.height);
  // Draws a stem upwards from the origin and hangs six twigs on it, two at each of three heights,
  // each 0.36 as long and one level shallower. Depth 0 ends the recursion. Depth 2 makes 1 + 6 +
  // 36 = 43 lines, and a stem of 300 has twigs of 108 and then about 39. One level more would
  // multiply the lines by about six.
  const branch = (long: number, depth: number): string =>
    line(`M0 0V${-long}`, '#fff', 0.8 + depth * 0.7) +
    (depth === 0
      ? ''
      : [0.35, 0.6, 0.82]
          .flatMap(place =>
            [-52, 52].map(turn =>
              group(
                branch(long * 0.36, depth - 1),
                `transform="translate(0 ${-long * place}) rotate(${turn})"`,
              ),
            ),
          )
          .join(''));
  // Position and direction in degrees, clockwise from straight up. The turn must point into the
  // page: 135 at the top left corner aims down to the right.
  const crystals = [
    [0, 0, 135],
    [600, 0, 225],
    [0, 1100, 45],
    [600, 1100, 315],
    [0, 520, 96],
    [600, 640, 262],
  ];
  // Each start grows two crystals, 26 degrees to either side: the first at 109 and 161. That makes
  // twelve, laid over the shading at low opacity.
  return c.svg(
    rect(0, 0, 600, 1100, colour) +
      rect(0, 0, 600, 1100, c.radial(['#fff 0% .3', '#fff 60% .03', '#000 100% .45'], [0.5, 0.42, 0.75])) +
      crystals
        .flatMap(([x, y, turn]) =>
          [-26, 26].map(spread =>
            group(
              branch(c.between(230, 400), 2),
              `transform="translate(${x} ${y}) rotate(${turn! + spread})" opacity=".2"`,
            ),
          ),
        )
        .join(''),
  );
}

/** The face of a card: 1.4 times as high as it is wide. */
export const FACE = { width: 500, height: 700 };

export function cardFace(colours: [string, string]): string {
  const c = new Canvas(205, FACE.width, FACE.height);
  // Counted from 0, the nine rings grow from radius 90 to 586 while their opacity falls from 0.2
  // to 0.056. More than twelve would take it below zero.
  return c.svg(
    rect(0, 0, 500, 700, c.gradient(colours, [0, 0, 1, 1])) +
      c.many(
        9,
        index =>
          `<circle cx="500" cy="0" r="${90 + index * 62}" fill="none" stroke="#fff" stroke-width="1.5" opacity="${0.2 - index * 0.018}"/>`,
      ) +
      ellipse(80, 690, 320, 200, c.radial(['#fff 0% .2', '#fff 100% 0']), LIGHT),
  );
}

export const PORTRAIT = { width: 320, height: 360 };

/** A player in the team's shirt. */
export function portrait(
  face: number,
  number: string,
  [shirt, stripe, background]: [string, string, string],
): string {
  // The shirt number arrives as text, since it is also painted as it stands, and must be numeric
  // for this conversion.
  const c = new Canvas(Number(number), PORTRAIT.width, PORTRAIT.height);
  // The face goes over the shirt and its collar, and the number on top of all. Its outline is
  // painted before the fill, so the stroke does not eat into the digits.
  return c.svg(
    rect(0, 0, 320, 360, c.radial([stripe, background], [0.5, 0.4, 0.8])) +
      bokeh(c, 12, [0, 0, 320, 240], ['#ffffff', stripe], [6, 22]) +
      shape('M8 380Q4 268 92 246Q160 226 228 246Q316 268 312 380Z', c.gradient([shirt, shirt, '#05070d'])) +
      shape('M8 372Q8 300 36 276L60 380ZM312 372Q312 300 284 276L260 380Z', stripe, 'opacity=".85"') +
      shape('M118 240Q160 282 202 240L192 232H128Z', stripe) +
      prop(`pelaaja${face}`, 160, 262, 206) +
      text(number, 160, 344, 66, '#fff', `stroke="${background}" stroke-width="4" paint-order="stroke"`),
  );
}

/** Where the counters of the ice hall are; as large as half of a phone's window. */
export const MAP = { width: 780, height: 844 };

export function hallMap(): string {
  const c = new Canvas(1, MAP.width, MAP.height);
  // The letter is placed at the middle of the block and 16 lower, about a third of its size,
  // because text stands on its baseline. Stand A gets its letter at 330, 229.
  const stand = (name: string, x: number, y: number, width: number, height: number) =>
    rect(x, y, width, height, '#cfe0ea', 'rx="14"') +
    text(name, x + width / 2, y + height / 2 + 16, 46, '#5b7a90');
  // Here x and y are the middle of the dot; the name goes 44 below it.
  const counter = (name: string, x: number, y: number) =>
    ellipse(x, y, 15, 15, '#12443c') + text(name, x, y + 44, 24, '#12443c');
  // The building and its annex come first, then the stands, the rink and the counters. Positions
  // are tied to each other by hand: the rink's middle, 330 and 422, is repeated in its line and
  // circle, and Grilli Kide at x 684 lies in the annex from 620 to 750. Moving one piece means
  // moving those that belong to it.
  return c.svg(
    rect(0, 0, 780, 844, '#e3ecd9') +
      rect(40, 50, 580, 744, '#fff', 'rx="70" stroke="#b9ccd8" stroke-width="6"') +
      rect(620, 250, 130, 250, '#f3e6cf', 'rx="14"') +
      stand('A', 150, 180, 360, 66) +
      stand('C', 150, 598, 360, 66) +
      stand('D', 84, 266, 66, 312) +
      stand('B', 510, 266, 66, 312) +
      rect(170, 266, 320, 312, '#e3f5fc', 'rx="84" stroke="#8fc4dc" stroke-width="5"') +
      line('M330 266V578', '#e08a94', 5) +
      `<circle cx="330" cy="422" r="48" fill="none" stroke="#8fb0e0" stroke-width="4"/>` +
      counter('Tiski 1', 195, 110) +
      counter('Tiski 2', 330, 712) +
      counter('Grilli Kide', 684, 355),
  );
}
