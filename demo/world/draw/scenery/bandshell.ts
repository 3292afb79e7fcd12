/*
 * Paints a lakeside evening as one string of SVG markup, where whatever is joined later lies on
 * top. The background is built once and used twice: lakesideConcert draws it, then hands the same
 * string to lake for the reflection. Stage, players, light, shore and crowds follow from back to
 * front, and finish comes last. One Canvas supplies the gradients, filters and random numbers to
 * the helpers.
 */
import { Canvas, ellipse, group, rect, shape } from '../svg';
import { beam, bulbs, finish, glow } from './lights';
import { firs, hills, lake, sky } from './nature';
import { crowd, performer } from './people';

/** A summer evening on the shore: a wooden arch of a stage, lamps and people. */
export function lakesideConcert(): string {
  const c = new Canvas(7);
  // Kept in a constant because lake needs the very same markup; building it a second time would
  // draw new random hills and firs that no longer match their reflection.
  const scenery =
    sky(c, ['#27204f', '#6b3f7c 35%', '#e0706a 72%', '#ffc27a'], 330) +
    ellipse(640, 318, 260, 170, c.radial(['#ffe9a8 0% .95', '#ffb869 45% .5', '#ffb869 100% 0'])) +
    ellipse(640, 306, 34, 34, '#fff3c4') +
    hills(c, 336, 46, '#4a3560') +
    firs(c, 338, 70, [26, 64], '#2b2145', [0.56, 0.9]);
  // The players' feet are at 446, just below the top of the stage floor at 444, and the two
  // strings of bulbs meet at (290, 168), near the crown of the arch.
  return c.svg(
    group(scenery) +
      lake(c, 330, scenery, ['#3a2552 0% .1', '#1a1233 100% .75'], 18) +
      bandshell(c, 290) +
      performer(290, 446, 1.15, 'singer', '#2a1126', '#ffe2a8') +
      performer(214, 446, 1, 'cello', '#2a1126', '#ffe2a8') +
      performer(362, 446, 1, 'guitar', '#2a1126', '#ffe2a8') +
      glow(c, 290, 380, 190, '#ffcf8a', 0.5) +
      beam(c, 170, 300, 300, 460, 110, '#fff0c2', 0.55) +
      beam(c, 410, 300, 280, 460, 110, '#ffb6d0', 0.45) +
      bulbs(c, [0, 250, 290, 168], 30, 9) +
      bulbs(c, [290, 168, 900, 214], 62, 17) +
      shape('M0 470Q300 452 900 486V600H0Z', '#1a1030') +
      crowd(c, 500, 17, 62, '#1c1034', 0.35, '#ffb07a') +
      crowd(c, 556, 12, 88, '#0d071c', 0.3, '#a8527a') +
      finish(c, 0.3),
  );
}

/** The wooden arch of the stage, its middle at x. */
export function bandshell(c: Canvas, x: number): string {
  // Two legs rise from 448 to 330, joined by half an ellipse; for r = 180 its height is 165.6, so
  // the crown lies at 164.4.
  const arch = (r: number, colour: string, width: number) =>
    `<path d="M${x - r} 448V330A${r} ${r * 0.92} 0 0 1 ${x + r} 330V448" fill="none" stroke="${colour}" stroke-width="${width}"/>`;
  // The floor comes last because it covers the ends of the arch legs at 448.
  return (
    shape(
      `M${x - 180} 452V330A180 166 0 0 1 ${x + 180} 330V452Z`,
      c.radial(['#ffdf9e', '#e8894f 45%', '#6d2b45'], [0.5, 0.75, 0.75]),
    ) +
    arch(180, '#3a1c2e', 16) +
    arch(156, '#8a4632', 9) +
    arch(134, '#b4653b', 6) +
    arch(114, '#d98a4d', 4) +
    rect(x - 194, 444, 390, 22, '#2a1526')
  );
}
