/*
 * Draws the icon and the logo as SVG around one shared mark: the icon fills its square with it,
 * the logo cuts it to a circle and sets the word beside it.
 */
import { Canvas, ellipse, group, line, rect, shape } from './svg';

const NIGHT = '#090520';
const TEAL = '#00ecd8';

export const ICON = { width: 1024, height: 1024 };
export const LOGO = { width: 1200, height: 320 };

/** The raven over its field, in a square of 1000. */
function mark(c: Canvas, circle: boolean): string {
  // Drawn in coordinates of its own and fitted below: x from 288 to 736 becomes about 192 to 819
  // after the scaling and the shift.
  const raven =
    'M288 530C270 420 290 300 390 255C420 243 455 240 485 240C540 242 575 268 590 298C660 298 710 325 736 366' +
    'C690 360 645 366 600 383C600 420 580 447 555 468L594 508L538 503L560 553L504 534L506 587L453 551' +
    'C400 560 330 563 288 530Z';
  // Each furrow fans out on its way down: place 2.6 runs from x 692 past a bend at 812 to 1098,
  // beyond the square's edge.
  const furrows = [-2.6, -1.5, -0.5, 0.5, 1.5, 2.6].map(
    place => `M${500 + place * 74} 726Q${500 + place * 120} 800 ${500 + place * 230} 1010`,
  );
  // Painted after the raven, so it covers the bird's lower end.
  const field = shape('M-20 690Q500 570 1020 690V1020H-20Z', NIGHT) + line(furrows.join(''), TEAL, 13);
  return group(
    rect(0, 0, 1000, 1000, TEAL) +
      group(
        shape(raven, NIGHT) + ellipse(520, 314, 18, 18, TEAL) + line('M596 343L697 353', TEAL, 7),
        'transform="translate(-211 -66) scale(1.4)"',
      ) +
      field,
    circle ? `clip-path="${c.clip(ellipse(500, 500, 500, 500, '#000'))}"` : '',
  );
}

export function icon(): string {
  const c = new Canvas(1, ICON.width, ICON.height);
  // 1.024 stretches the square of 1000 to the icon's 1024.
  return c.svg(group(mark(c, false), 'transform="scale(1.024)"'));
}

/** The words in a colour that reads on white and on black. */
export function logo(): string {
  const c = new Canvas(1, LOGO.width, LOGO.height);
  // The mark is 300 high here, which leaves 10 above and below.
  return c.svg(
    group(mark(c, true), 'transform="translate(10 10) scale(.3)"') +
      `<text x="366" y="206" font-family="Logo" font-size="152" letter-spacing="1" fill="#0b9a90" textLength="800">Feldraven</text>`,
  );
}
