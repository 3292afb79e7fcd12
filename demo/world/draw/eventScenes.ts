/*
 * Draws two complete event scenes, the ice rink and the lakeside concert, as SVG text on a canvas
 * of 900 by 600. Small local functions return fragments, and these are joined with + in painting
 * order, so a later fragment covers an earlier one. The canvas supplies gradients and random
 * values to the fragments, and its svg method wraps the joined result. Places on the ice go
 * through one perspective function, which keeps lines, circles and players in agreement. The
 * concert has fixed coordinates instead, with the stage arch as a function of its own.
 */
import { beam, bulbs, finish, glow } from './lights';
import { aurora, firs, hills, lake, sky } from './nature';
import { crowd, performer } from './people';
import { Canvas, ellipse, group, line, rect, shape } from './svg';

/** An ice hockey rink seen from the upper rows. */
export function rink(): string {
  const c = new Canvas(11);
  const ice = c.gradient(['#cfe9f7', '#f4fbff', '#dff2fb']);
  // The heights in the picture of the ice's far and near edges.
  const far = 262;
  const near = 505;
  // Places on the ice, 0..1 across and 0..1 towards us, seen in perspective.
  const at = (across: number, down: number): [number, number] => {
    // The power squeezes the far half together: down 0.5 gives a depth of about 0.39, so y is
    // about 357 and not the midpoint 383.5.
    const depth = down ** 1.35;
    // Half the width of the ice grows from 318 at the far edge to 508 at the near one, where the
    // corners at -58 and 958 lie outside the picture.
    const half = 318 + depth * 190;
    return [450 + (across - 0.5) * 2 * half, far + depth * (near - far)];
  };
  // A straight segment is enough, because x and y both change linearly with depth. Place 0.5 stays
  // at x 450 all the way down.
  const across = (place: number, colour: string, width: number) => {
    const [x1, y1] = at(place, 0);
    const [x2, y2] = at(place, 1);
    return line(`M${x1} ${y1}L${x2} ${y2}`, colour, width, 'opacity=".8"');
  };
  const circle = (place: number, down: number, r: number, colour: string) => {
    const [x, y] = at(place, down);
    // Nearer circles grow: the factor runs from 0.7 at the far edge to 1.3 at the near one. The
    // height is 0.36 of the width, for a circle seen at a slant.
    const size = r * (0.7 + down * 0.6);
    return `<ellipse cx="${x}" cy="${y}" rx="${size}" ry="${size * 0.36}" fill="none" stroke="${colour}" stroke-width="2.4" opacity=".7"/>`;
  };
  // Goes round the rink with each corner as the control point of a curve, which rounds it off. The
  // corners pass through at() as well, so the outline follows any change of perspective.
  const boards =
    `M${at(0.04, 0).join(' ')}Q${at(0, 0).join(' ')} ${at(0, 0.12).join(' ')}L${at(0, 0.9).join(' ')}Q${at(0, 1).join(' ')} ${at(0.04, 1).join(' ')}` +
    `L${at(0.96, 1).join(' ')}Q${at(1, 1).join(' ')} ${at(1, 0.9).join(' ')}L${at(1, 0.12).join(' ')}Q${at(1, 0).join(' ')} ${at(0.96, 0).join(' ')}Z`;

  // Drawn round an origin at the feet, then scaled and moved to the place on the ice. The sign of
  // lean turns the stick, head and tilt: 1 faces right, -1 faces left.
  const player = (place: number, down: number, shirt: string, lean: number) => {
    const [x, y] = at(place, down);
    const size = 0.62 + down * 0.5;
    // The trousers depend on the exact text of the shirt colour. Change the green here and in the
    // calls together, or the home team gets the dark trousers.
    const trousers = shirt === '#17b890' ? '#0b3b3a' : '#1a1a22';
    return group(
      ellipse(lean * 6, 1, 20, 5, '#0f3a52', 'opacity=".28"') +
        line(`M-6 -18L${-10 - lean * 5} 0M6 -18L${12 - lean * 4} -1`, trousers, 9) +
        line(`M${14 * lean} -34L${30 * lean} -3L${42 * lean} -2`, '#3b2a1d', 3) +
        shape('M-11 -19Q-14 -46 0 -48Q14 -46 11 -19Q0 -14 -11 -19Z', shirt, `transform="rotate(${lean * 14} 0 -18)"`) +
        line(`M${lean * 4} -40L${lean * 18} -30`, shirt, 8) +
        rect(-10, -31, 20, 4, '#ffffff', `opacity=".85" transform="rotate(${lean * 14} 0 -18)"`) +
        ellipse(lean * 9, -54, 8, 8.4, shirt) +
        ellipse(lean * 12, -53, 4.4, 5.4, '#f1c7a4'),
      `transform="translate(${x} ${y}) scale(${size})"`,
    );
  };
  // The dots have their centres between y and y + height. With 158 and 92 the stand ends at 250,
  // just where the raised copy of the boards begins: 262 less 12.
  const stand = (y: number, height: number, shade: string) =>
    rect(0, y, 900, height, shade) +
    c.many(520, () => {
      const colour = c.pick(['#17b890', '#0f8f78', '#e8f5ff', '#31476b', '#6f86ab', '#f3c969', '#27395c']);
      return ellipse(c.between(0, 900), c.between(y, y + height), 3.1, 3.6, colour, `opacity="${c.between(0.35, 0.9).toFixed(2)}"`);
    });

  // The order is the depth. The dark outline goes 12 higher than the ice and shows as a rim behind
  // it. Players are listed from far to near, down 0.2 to 0.74, so that nearer ones cover those
  // behind; put a new one in by its second number.
  return c.svg(
    rect(0, 0, 900, 600, c.gradient(['#070b1a', '#10203c', '#0a1226'])) +
      aurora(c, 150, 150, ['#2fe6a8', '#7a5cff'], 0.75) +
      line('M0 46H900M0 78H900', '#22304f', 5) +
      c.many(14, i => line(`M${i * 69} 46l34 32l35 -32`, '#22304f', 3)) +
      stand(158, 92, '#0d1830') +
      rect(0, 150, 900, 50, c.gradient(['#070b1a 0% 1', '#070b1a 100% 0'])) +
      shape(boards, '#14335a', 'transform="translate(0 -12)"') +
      shape(boards, ice, 'stroke="#f6fbff" stroke-width="5"') +
      ellipse(450, 360, 380, 90, c.radial(['#fff 0% .9', '#fff 100% 0'])) +
      across(0.5, '#d8354a', 5) +
      across(0.34, '#2f67c9', 6) +
      across(0.66, '#2f67c9', 6) +
      across(0.09, '#d8354a', 3) +
      across(0.91, '#d8354a', 3) +
      circle(0.5, 0.48, 74, '#2f67c9') +
      circle(0.2, 0.28, 60, '#d8354a') +
      circle(0.2, 0.76, 60, '#d8354a') +
      circle(0.8, 0.28, 60, '#d8354a') +
      circle(0.8, 0.76, 60, '#d8354a') +
      player(0.24, 0.2, '#17b890', 1) +
      player(0.71, 0.22, '#2a2a35', -1) +
      player(0.45, 0.36, '#17b890', 1) +
      player(0.57, 0.4, '#2a2a35', -1) +
      player(0.3, 0.6, '#2a2a35', 1) +
      player(0.78, 0.62, '#17b890', -1) +
      player(0.53, 0.74, '#17b890', 1) +
      ellipse(...at(0.515, 0.5), 5, 2.4, '#11131c') +
      // The scoreboard hangs above the centre spot.
      line('M408 0V52M492 0V52', '#33415f', 3) +
      rect(368, 50, 164, 76, '#0b1020', 'rx="8" stroke="#33415f" stroke-width="3"') +
      `<text x="450" y="84" text-anchor="middle" font-family="DejaVu Sans Mono, monospace" font-size="25" font-weight="700" fill="#ffd76a">2 – 1</text>` +
      `<text x="450" y="112" text-anchor="middle" font-family="DejaVu Sans Mono, monospace" font-size="18" fill="#5ff0c0">12:47</text>` +
      beam(c, 120, 62, 300, 470, 210, '#bfeaff', 0.5) +
      beam(c, 780, 62, 600, 470, 210, '#bfeaff', 0.5) +
      beam(c, 300, 62, 430, 440, 150, '#7dffd4', 0.32) +
      beam(c, 600, 62, 470, 440, 150, '#7dffd4', 0.32) +
      crowd(c, 530, 15, 78, '#070c1a', 0.4, '#bfe9ff') +
      finish(c, 0.3),
  );
}

/** A summer evening on the shore: a wooden arch of a stage, lamps and people. */
export function lakesideConcert(): string {
  const c = new Canvas(7);
  // Kept as one string because it is used twice, as the backdrop and as an argument to lake.
  // Building it again would take new random values, and the two would no longer match.
  const scenery =
    sky(c, ['#27204f', '#6b3f7c 35%', '#e0706a 72%', '#ffc27a'], 330) +
    ellipse(640, 318, 260, 170, c.radial(['#ffe9a8 0% .95', '#ffb869 45% .5', '#ffb869 100% 0'])) +
    ellipse(640, 306, 34, 34, '#fff3c4') +
    hills(c, 336, 46, '#4a3560') +
    firs(c, 338, 70, [26, 64], '#2b2145', [0.56, 0.9]);
  // The musicians, their glow and the beams have fixed places that suit a bandshell at 290, so
  // they must move with it. The two strings of bulbs meet at 290, 168, on the outer arch.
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
  // The end points are 2r apart, so the arc is exactly half an ellipse. For r 180 its height is
  // 165.6, and the top comes at about 164.
  const arch = (r: number, colour: string, width: number) =>
    `<path d="M${x - r} 448V330A${r} ${r * 0.92} 0 0 1 ${x + r} 330V448" fill="none" stroke="${colour}" stroke-width="${width}"/>`;
  // The lit back wall comes first, then arches from large to small. The floor, from 444 to 466, is
  // last because it hides their feet at 448 and the wall's edge at 452.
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
