/*
 * Draws streets of shops and stalls as SVG text, along with the lettering and colour darkening
 * that go with them. Both scenes work alike: sky and far houses first, then the fronts with their
 * goods, and the finish last, all joined into one string for c.svg. What is nearer must come later
 * in that string, since later markup covers earlier. Sizes are written for a picture of 900 by
 * 600, and many numbers depend on each other, such as the lamps and the ends of the bulb strings.
 */
import { Canvas, ellipse, group, line, prop, rect, shape } from '../svg';
import { bulbs, finish, glow } from './lights';
import { stars } from './nature';

type Front = {
  seed: number;
  /**
   * Lettering is 31 high, or 25 for more than 18 characters; "GRILLI YÖKYÖPELI" has 16 and stays
   * at 31.
   */
  sign: string;
  sky: string[];
  /**
   * Must be "#rrggbb", since shade cuts it into channels for the lower wall and the sign board.
   */
  wall: string;
  trim: string;
  /**
   * The two stripes in turn; the first also colours the neon glow.
   */
  awning: [string, string];
  /** What stands in the window, and outside. */
  window: string[];
  /**
   * At most four things, one for each place in the list of x values below.
   */
  outside?: string[];
  night?: boolean;
  /**
   * Swaps the warm light for dull blue, hangs a card on the door and takes away the glow and the
   * light on the ground.
   */
  shut?: boolean;
  neon?: boolean;
};

/** A shop front in the evening, with its own name above the door. */
export function shopFront({
  seed,
  sign,
  sky,
  wall,
  trim,
  awning,
  window,
  outside = [],
  night,
  shut,
  neon,
}: Front): string {
  const c = new Canvas(seed);
  // One paint for both panes and the door glass. It is measured on the box it fills, so each shows
  // the whole run of colours.
  const inside = shut ? c.gradient(['#5b7183', '#2f4152']) : c.gradient(['#fff1c4', '#ffc56e', '#d9803f']);
  const pane = (x: number, width: number) =>
    rect(x, 246, width, 190, inside, `stroke="${trim}" stroke-width="9"`) +
    line(`M${x} 286h${width}`, trim, 4);
  // Window goods stand 74 apart, and from the third on they jump 196 to clear the door: 250, 324,
  // 594, 668. A fifth would land at 742, past the right pane, which ends at 700.
  return c.svg(
    rect(0, 0, 900, 600, c.gradient(sky)) +
      (night ? stars(c, 70, 200) : '') +
      c.many(6, index => {
        // Six places for six houses, left and right only, as the shop covers x 170 to 730.
        const x = [-30, 60, 128, 690, 770, 850][index]!;
        // With 400 of height even the highest house ends at 570, below the start of the ground at
        // 486, so no foot shows.
        const top = 170 + c.between(0, 90);
        return (
          rect(x, top, 120, 400, '#1b2036', 'opacity=".55"') +
          c.many(6, i =>
            rect(
              x + 16 + (i % 3) * 32,
              top + 26 + Math.floor(i / 3) * 54,
              14,
              20,
              '#ffd48a',
              `opacity="${c.pick([0.1, 0.5, 0.8])}"`,
            ),
          )
        );
      }) +
      rect(170, 70, 560, 420, c.gradient([wall, shade(wall, 0.72)])) +
      rect(158, 56, 584, 18, trim) +
      c.many(
        4,
        index =>
          rect(
            218 + index * 130,
            92,
            66,
            62,
            index % 3 ? '#ffdc96' : '#39465c',
            `stroke="${trim}" stroke-width="6"`,
          ) + line(`M${251 + index * 130} 92v62`, trim, 3),
      ) +
      rect(190, 170, 520, 42, shade(wall, 0.45), 'rx="4"') +
      (neon ? glow(c, 450, 190, 260, awning[0], 0.55) : '') +
      text(sign, 450, 201, sign.length > 18 ? 25 : 31, neon ? '#fffdf0' : '#fbe9c8') +
      pane(204, 206) +
      pane(560, 140) +
      rect(430, 236, 104, 254, trim) +
      rect(442, 250, 80, 120, inside) +
      ellipse(514, 392, 4, 4, '#e8c87a') +
      (shut
        ? rect(450, 290, 64, 30, '#f4efe2', 'rx="3" transform="rotate(-4 482 305)"') +
          text('KIINNI', 482, 311, 16, '#a8332c')
        : glow(c, 307, 380, 240, '#ffc874', 0.55) + glow(c, 630, 380, 200, '#ffc874', 0.5)) +
      window.map((name, index) => prop(name, 250 + index * 74 + (index > 1 ? 196 : 0), 432, 78)).join('') +
      c.many(14, index => {
        // 14 stripes of 37.2 span 190 to about 711, the width of the sign board. Each is 4 wider
        // at the foot than at the top, and the next stripe covers that overhang.
        const x = 190 + index * 37.2;
        return shape(`M${x} 216h37.2l4 36a20.6 15 0 0 1 -41.2 0Z`, awning[index % 2]!, 'opacity=".97"');
      }) +
      rect(0, 486, 900, 120, c.gradient(['#4a4352', '#17141f'])) +
      c.many(64, () =>
        ellipse(
          c.between(0, 900),
          c.between(496, 600),
          c.between(12, 26),
          c.between(3, 6),
          '#fff',
          'opacity=".05"',
        ),
      ) +
      (shut ? '' : ellipse(450, 510, 300, 30, '#ffbf6b', `opacity=".4" filter="${c.blur(14)}"`)) +
      lamp(c, 96) +
      lamp(c, 806) +
      outside
        .map((name, index) => {
          // Near the outer edges first, so one or two things leave the door free.
          const x = [236, 664, 330, 580][index]!;
          return (
            ellipse(x, 534, 58, 9, '#000', `opacity=".45" filter="${c.blur(4)}"`) + prop(name, x, 540, 124)
          );
        })
        .join('') +
      bulbs(c, [96, 226, 190, 120], 14, 4) +
      bulbs(c, [710, 120, 806, 226], 14, 4) +
      finish(c, 0.35),
  );
}

/**
 * Centres the words on x with their baseline at y. Spacing grows with the size, 2.48 at 31. The
 * markup only names the font "Sign", so the renderer has to know it.
 */
export function text(words: string, x: number, y: number, size: number, fill: string, more = ''): string {
  return (
    `<text x="${x}" y="${y}" text-anchor="middle" font-family="Sign" font-weight="700" font-size="${size}" ` +
    `letter-spacing="${size * 0.08}" fill="${fill}" ${more}>${words}</text>`
  );
}

/**
 * The bulb strings end at (96, 226) and (806, 226), on the lanterns; move a lamp and its string
 * must follow.
 */
function lamp(c: Canvas, x: number): string {
  return (
    line(`M${x} 520V236`, '#14121c', 6) +
    glow(c, x, 222, 120, '#ffd58a', 0.85) +
    shape(
      `M${x - 13} 236L${x - 9} 204H${x + 9}L${x + 13} 236Z`,
      '#fff2c9',
      'stroke="#14121c" stroke-width="4"',
    )
  );
}

/** "#rrggbb", darker. */
export function shade(colour: string, share: number): string {
  // Works on six digits only: "#c9d8dc" at 0.72 becomes rgb(145,156,158). With no spaces inside,
  // the result can serve as a gradient stop.
  const channel = (from: number) => Math.round(parseInt(colour.slice(from, from + 2), 16) * share);
  return `rgb(${channel(1)},${channel(3)},${channel(5)})`;
}

/** Market stalls under striped roofs. */
export function market(seed: number, sky: string[], stalls: [stripe: string, goods: string[]][]): string {
  const c = new Canvas(seed);
  // An equal share for each stall: two get 450 each.
  const width = 900 / stalls.length;
  return c.svg(
    rect(0, 0, 900, 600, c.gradient(sky)) +
      c.many(9, index => {
        // Houses are 106 wide but 104 apart, so no sky shows between them, and the ninth ends at
        // 918, past the edge.
        const x = index * 104 - 20;
        // The highest top, 110, still gives a foot at 440, under the ground that starts at 430.
        const top = 110 + c.between(0, 70);
        return (
          rect(x, top, 106, 330, c.pick(['#6b4a5f', '#7d5560', '#5a4468', '#86605c'])) +
          shape(`M${x - 4} ${top}L${x + 53} ${top - 44}L${x + 110} ${top}Z`, '#3b2c44') +
          c.many(6, i =>
            rect(
              x + 16 + (i % 3) * 28,
              top + 22 + Math.floor(i / 3) * 48,
              14,
              22,
              '#ffdd9a',
              `opacity="${c.pick([0.25, 0.9])}"`,
            ),
          )
        );
      }) +
      bulbs(c, [0, 120, 450, 150], 50, 14) +
      bulbs(c, [450, 150, 900, 110], 50, 14) +
      rect(0, 430, 900, 170, c.gradient(['#6b5560', '#241c2a'])) +
      stalls
        .map(([stripe, goods], index) => {
          const x = index * width + 12;
          const wide = width - 24;
          // Goods stand in the middle of equal shares of the stall. With two stalls, five goods
          // get 85.2 each and are drawn 92 wide, overlapping slightly; four or fewer stop at 100.
          // The counter follows them and hides their lowest 8.
          return group(
            rect(x + 6, 280, 7, 190, '#4a3226') +
              rect(x + wide - 13, 280, 7, 190, '#4a3226') +
              rect(x + 8, 300, wide - 16, 120, '#3a2430', 'opacity=".75"') +
              glow(c, x + wide / 2, 350, wide * 0.62, '#ffc46b', 0.75) +
              goods
                .map((name, i) =>
                  prop(
                    name,
                    x + ((i + 0.5) * wide) / goods.length,
                    432,
                    Math.min(100, (wide / goods.length) * 1.08),
                  ),
                )
                .join('') +
              rect(x - 4, 424, wide + 8, 70, c.gradient(['#a8703f', '#5f3a22']), 'rx="4"') +
              rect(x - 4, 424, wide + 8, 8, '#d59a5c', 'rx="3"') +
              c.many(8, i => {
                // The 24 gives back the margins on both sides, so neighbouring roofs meet: 450 / 8
                // = 56.25 for each of two stalls.
                const step = (wide + 24) / 8;
                const left = x - 12 + i * step;
                // The arc runs back from right to left and bulges down by 13, which makes the
                // scalloped edge.
                return shape(
                  `M${left + step * 0.2} 236H${left + step * 1.02}L${left + step} 292a${step / 2} 13 0 0 1 ${-step} 0Z`,
                  i % 2 ? '#fbf3e4' : stripe,
                );
              }),
          );
        })
        .join('') +
      finish(c, 0.4),
  );
}
