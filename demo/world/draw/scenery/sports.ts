/*
 * Paints complete pictures for sport: an ice rink seen in perspective, a puck close up, an ice
 * hall at night and a floodlit field. Each function makes its own Canvas, layers its background,
 * place, figures and light from back to front, and ends with finish. In rink a small projection
 * function turns places on the ice into picture coordinates, and lines, circles, boards and
 * players go through it. The other three use fixed coordinates for a picture of 900 by 600.
 */
import { Canvas, ellipse, group, line, prop, rect, shape } from '../svg';
import { beam, bokeh, finish, glow } from './lights';
import { aurora, firs, hills, sky, stars } from './nature';
import { crowd } from './people';
import { text } from './street';

/** An ice hockey rink seen from the upper rows. */
export function rink(): string {
  const c = new Canvas(11);
  const ice = c.gradient(['#cfe9f7', '#f4fbff', '#dff2fb']);
  // Heights in the picture of the far and the near edge of the ice; the projection below runs
  // between them.
  const far = 262;
  const near = 505;
  // Places on the ice, 0..1 across and 0..1 towards us, seen in perspective.
  const at = (across: number, down: number): [number, number] => {
    // The power squeezes distances at the far end. For down = 0.5 the depth is about 0.39, which
    // gives a height of about 357 and a half width of about 393. At down = 1 the half width is
    // 508, so the near corners lie outside the picture.
    const depth = down ** 1.35;
    const half = 318 + depth * 190;
    return [450 + (across - 0.5) * 2 * half, far + depth * (near - far)];
  };
  // Projecting the two ends is enough: x and y both change linearly with depth, so a line along
  // the ice stays straight in the picture.
  const across = (place: number, colour: string, width: number) => {
    const [x1, y1] = at(place, 0);
    const [x2, y2] = at(place, 1);
    return line(`M${x1} ${y1}L${x2} ${y2}`, colour, width, 'opacity=".8"');
  };
  // Circles are not projected point by point; their centre is, and the outline is an ellipse
  // flattened to 0.36 that grows towards the viewer. A radius of 60 at 0.76 becomes about 69 by
  // 25.
  const circle = (place: number, down: number, r: number, colour: string) => {
    const [x, y] = at(place, down);
    const size = r * (0.7 + down * 0.6);
    return `<ellipse cx="${x}" cy="${y}" rx="${size}" ry="${size * 0.36}" fill="none" stroke="${colour}" stroke-width="2.4" opacity=".7"/>`;
  };
  // The outline of the rink, with each corner point serving as the control point of a curve, which
  // rounds it. It is painted twice: in dark blue shifted up by 12, as the far wall, and then as
  // the ice itself.
  const boards =
    `M${at(0.04, 0).join(' ')}Q${at(0, 0).join(' ')} ${at(0, 0.12).join(' ')}L${at(0, 0.9).join(' ')}Q${at(0, 1).join(' ')} ${at(0.04, 1).join(' ')}` +
    `L${at(0.96, 1).join(' ')}Q${at(1, 1).join(' ')} ${at(1, 0.9).join(' ')}L${at(1, 0.12).join(' ')}Q${at(1, 0).join(' ')} ${at(0.96, 0).join(' ')}Z`;

  // lean is 1 for a player heading right and -1 for one heading left; it tilts the body and
  // mirrors the stick, arm and face. The feet are at the projected place, and size grows from 0.62
  // at the far side.
  const player = (place: number, down: number, shirt: string, lean: number) => {
    const [x, y] = at(place, down);
    const size = 0.62 + down * 0.5;
    // The shirt colour doubles as the team's mark, so changing that green in the calls below means
    // changing it here too.
    const trousers = shirt === '#17b890' ? '#0b3b3a' : '#1a1a22';
    return group(
      ellipse(lean * 6, 1, 20, 5, '#0f3a52', 'opacity=".28"') +
        line(`M-6 -18L${-10 - lean * 5} 0M6 -18L${12 - lean * 4} -1`, trousers, 9) +
        line(`M${14 * lean} -34L${30 * lean} -3L${42 * lean} -2`, '#3b2a1d', 3) +
        shape(
          'M-11 -19Q-14 -46 0 -48Q14 -46 11 -19Q0 -14 -11 -19Z',
          shirt,
          `transform="rotate(${lean * 14} 0 -18)"`,
        ) +
        line(`M${lean * 4} -40L${lean * 18} -30`, shirt, 8) +
        rect(-10, -31, 20, 4, '#ffffff', `opacity=".85" transform="rotate(${lean * 14} 0 -18)"`) +
        ellipse(lean * 9, -54, 8, 8.4, shirt) +
        ellipse(lean * 12, -53, 4.4, 5.4, '#f1c7a4'),
      `transform="translate(${x} ${y}) scale(${size})"`,
    );
  };
  // shade is a plain colour here. Spectators are dots scattered at random over the stand, without
  // rows.
  const stand = (y: number, height: number, shade: string) =>
    rect(0, y, 900, height, shade) +
    c.many(520, () => {
      const colour = c.pick(['#17b890', '#0f8f78', '#e8f5ff', '#31476b', '#6f86ab', '#f3c969', '#27395c']);
      return ellipse(
        c.between(0, 900),
        c.between(y, y + height),
        3.1,
        3.6,
        colour,
        `opacity="${c.between(0.35, 0.9).toFixed(2)}"`,
      );
    });

  // The stand ends at 250, where the raised boards begin. Players are listed by growing distance
  // down the ice, from 0.2 to 0.74, because later ones are painted over earlier ones; a new player
  // belongs at the matching place in that order.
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

/** The puck, a moment before the whistle. */
export function puck(): string {
  const c = new Canvas(44);
  // Blurred lights and a soft red band make the distance, with the ice from 354 down. The side of
  // the puck is painted before its top, whose ellipse covers the straight upper edge at 446; ring
  // and lettering lie on that top.
  return c.svg(
    rect(0, 0, 900, 600, c.gradient(['#050a18', '#123a55 55%', '#2a7a8a'])) +
      bokeh(c, 70, [0, 0, 900, 330], ['#5ff0c0', '#bfeaff', '#ffd27a', '#7a8cff', '#ffffff'], [8, 44]) +
      rect(0, 346, 900, 8, '#d8354a', `filter="${c.blur(5)}" opacity=".9"`) +
      rect(0, 354, 900, 246, c.gradient(['#a9d4e6', '#e6f5fb 40%', '#b8d8e8'])) +
      c.many(34, () => {
        // Scratches run to the right from their start, so some begin left of the picture;
        // otherwise that side would look bare.
        const x = c.between(-80, 900);
        // The power gathers scratches towards the far edge of the ice, between 366 and 596.
        const y = 366 + c.random() ** 1.4 * 230;
        return line(
          `M${x} ${y}q${c.between(40, 120)} ${c.between(-16, 16)} ${c.between(120, 300)} ${c.between(-10, 10)}`,
          '#fff',
          c.between(0.8, 2.4),
          'opacity=".7"',
        );
      }) +
      shape('M420 354L360 600H520L480 354Z', '#d8354a', 'opacity=".55"') +
      ellipse(452, 520, 190, 26, '#1d4a60', `opacity=".5" filter="${c.blur(9)}"`) +
      shape(
        'M276 446V498A174 40 0 0 0 624 498V446Z',
        c.gradient(['#05070d', '#2b303e 30%', '#10131c 70%', '#05070d'], [0, 0, 1, 0]),
      ) +
      ellipse(450, 446, 174, 40, c.gradient(['#3c4254', '#161a26'])) +
      `<ellipse cx="450" cy="446" rx="150" ry="32" fill="none" stroke="#5ff0c0" stroke-width="3" opacity=".8"/>` +
      text('REVONTULET', 450, 456, 30, '#5ff0c0', 'opacity=".9"') +
      c.many(60, () => {
        // Ice spray to the right of the puck, whose edge is at 624. The possible height grows with
        // the distance from 600: up to 25 at x = 640 and nearly 144 at 830, which gives the cloud
        // the shape of a wedge.
        const x = 640 + c.random() * 190;
        return ellipse(
          x,
          500 - (c.random() * (x - 600)) / 1.6,
          c.between(1, 5),
          c.between(1, 5),
          '#fff',
          `opacity="${c.between(0.4, 1)}"`,
        );
      }) +
      prop('maila', 730, 536, 270) +
      finish(c, 0.3),
  );
}

/** The ice hall under the northern lights, people on their way in. */
export function iceHall(): string {
  const c = new Canvas(101);
  // The curve's control point is at 120, but a quadratic curve goes only halfway towards it, so
  // the roof's highest point is at 225.
  const roof = 'M120 330Q450 120 780 330Z';
  // Two auroras with different heights and colours overlap for depth. The wall and its beam cover
  // the roof's lower edge at 330, the sign stands in front of the posts, and the snow falls over
  // everything but the closing shadow.
  return c.svg(
    sky(c, ['#040716', '#0b2344 60%', '#17566a']) +
      stars(c, 130, 300) +
      aurora(c, 210, 230, ['#35f0a5', '#7d5cff'], 1) +
      aurora(c, 290, 190, ['#4ad8ff', '#35f0a5'], 0.6) +
      hills(c, 400, 60, '#0a2234') +
      firs(c, 404, 74, [34, 84], '#061522') +
      glow(c, 450, 340, 470, '#37e0b0', 0.4) +
      shape(roof, c.gradient(['#2fe0ae', '#1b7f8f 45%', '#123a5c'])) +
      c.many(11, index =>
        line(
          `M${150 + index * 60} 330Q${300 + index * 30} ${250 - Math.abs(5 - index) * -12} 450 ${150 + Math.abs(5 - index) * 3}`,
          '#bffff0',
          1.4,
          'opacity=".28"',
        ),
      ) +
      rect(120, 330, 660, 118, c.gradient(['#ffe7ae', '#f7b35c'])) +
      c.many(23, index => rect(120 + index * 29.5, 330, 5, 118, '#143049')) +
      rect(120, 326, 660, 12, '#0f2c44') +
      rect(300, 346, 300, 44, '#0c2237', 'rx="6"') +
      text('REVONTULIHALLI', 450, 377, 27, '#7dffd8') +
      glow(c, 450, 368, 190, '#4affc8', 0.35) +
      rect(0, 446, 900, 160, c.gradient(['#dfeef6', '#8fb0c8 40%', '#2a4058'])) +
      ellipse(450, 462, 420, 34, '#ffd58a', `opacity=".55" filter="${c.blur(14)}"`) +
      c.many(16, index => {
        // Arrivals stand in steps of 48 with a jitter of up to 14 either way, so they look
        // scattered but stay between 76 and 824.
        const x = 90 + index * 48 + c.between(-14, 14);
        const size = c.between(0.8, 1.15);
        // Each figure is drawn around its feet at (0, 0) and then placed on the snow between 474
        // and 520.
        return group(
          ellipse(0, 2, 13, 3.5, '#14283c', 'opacity=".4"') +
            line('M-4 -16L-6 0M4 -16L7 0', '#0b1826', 5) +
            shape(
              'M-10 -14Q-11 -42 0 -43Q11 -42 10 -14Z',
              c.pick(['#0d1d2e', '#12344a', '#17b890', '#1c2438']),
            ) +
            ellipse(0, -50, 6, 7, '#0b1826') +
            rect(-7, -44, 14, 5, c.pick(['#17b890', '#f3c969', '#e8f5ff']), 'rx="2"'),
          `transform="translate(${x} ${c.between(474, 520)}) scale(${size})"`,
        );
      }) +
      c.many(90, () =>
        ellipse(
          c.between(0, 900),
          c.between(0, 600),
          c.between(0.8, 2.4),
          c.between(0.8, 2.4),
          '#fff',
          `opacity="${c.between(0.2, 0.8)}"`,
        ),
      ) +
      finish(c, 0.35),
  );
}

/** Floodlights over a green field. */
export function playingField(seed: number, ball: boolean): string {
  const c = new Canvas(seed);
  // Eight lamps in two rows of four: the remainder picks the column and the whole quotient the
  // row, so lamp 5 sits at x - 8 and 87. The glow comes last and washes over the lamps and their
  // panel.
  const mast = (x: number) =>
    line(`M${x} 340V86`, '#20283c', 7) +
    rect(x - 36, 58, 72, 40, '#20283c', 'rx="4"') +
    c.many(8, index => ellipse(x - 25 + (index % 4) * 17, 69 + Math.floor(index / 4) * 18, 6, 6, '#fff')) +
    glow(c, x, 78, 230, '#eaf6ff', 0.9);
  // The six light stripes are one unit wide with one unit between them, where the darker grass
  // shows through. A unit is 76 at the far edge and 210 at the foot, measured from 450, so the
  // fourth stripe runs from 450 to 526 at the top and to 660 at the bottom. In front there is
  // either a large ball with its shadow or a row of spectators, as ball decides.
  return c.svg(
    sky(c, ['#141d44', '#4a3f7a 50%', '#e88a6a']) +
      hills(c, 318, 60, '#2b2a52') +
      rect(0, 286, 900, 66, c.gradient(['#3a3f66', '#1d2140'])) +
      c.many(420, () =>
        ellipse(
          c.between(0, 900),
          c.between(292, 346),
          2.8,
          3.2,
          c.pick(['#ffcf70', '#ff7a5c', '#e8f0ff', '#5ca8ff', '#39406b']),
          `opacity="${c.between(0.4, 0.95)}"`,
        ),
      ) +
      rect(0, 350, 900, 250, '#2f8f4a') +
      c.many(6, index =>
        shape(
          `M${450 + (index * 2 - 6) * 76} 350H${450 + (index * 2 - 5) * 76}L${450 + (index * 2 - 5) * 210} 600H${450 + (index * 2 - 6) * 210}Z`,
          '#3ba55a',
        ),
      ) +
      line('M450 350V600M0 352H900', '#fff', 3, 'opacity=".75"') +
      `<ellipse cx="450" cy="452" rx="170" ry="44" fill="none" stroke="#fff" stroke-width="4" opacity=".75"/>` +
      line('M372 350V292H528V350', '#fff', 5) +
      c.many(9, index => line(`M${380 + index * 17} 294V350`, '#fff', 0.8, 'opacity=".6"')) +
      mast(96) +
      mast(804) +
      beam(c, 96, 84, 420, 470, 300, '#eaf6ff', 0.4) +
      beam(c, 804, 84, 480, 470, 300, '#eaf6ff', 0.4) +
      (ball
        ? ellipse(452, 524, 84, 13, '#0a2a14', `opacity=".6" filter="${c.blur(6)}"`) +
          prop('jalkapallo', 450, 534, 176)
        : crowd(c, 548, 12, 84, '#0d1024', 0.45, '#ffcf9a')) +
      finish(c, 0.35),
  );
}
