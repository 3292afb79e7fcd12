/*
 * Paints interiors: a dining room whose back wall has either windows or bottles, a wall of books,
 * and a gramophone record. The first two create their own Canvas from a seed and return a complete
 * picture, while record returns markup for a canvas that its caller owns. Objects named by the
 * caller are drawn through prop and spread evenly around a middle. The fixed coordinates assume a
 * picture 900 wide and 600 high.
 */
import { Canvas, ellipse, group, line, prop, rect, shape } from '../svg';
import { bokeh, bulbs, finish, glow } from './lights';
import { hills } from './nature';
import { shade } from './street';

/**
 * The settings that tell one dining room from another; the layout itself is fixed in diningRoom.
 */
type Room = {
  seed: number;
  /**
   * The two ends of the wall's gradient. The first also colours the window frames, and the second
   * the ledge and the floor, after shade has been applied.
   */
  wall: [string, string];
  /** What is seen through the windows. */
  view: string[];
  lampColour: string;
  cloth: string;
  /**
   * Names of the things on the tables: the first goes on the left table, the second on the right,
   * and the rest on the big one in the middle. Missing names leave a table bare.
   */
  on: string[];
  /**
   * Bottle colours. When given, shelves of bottles replace the windows, and view is not used.
   */
  shelf?: string[];
};

/** A dining room: windows to the evening, lamps over the tables. */
export function diningRoom({ seed, wall, view, lampColour, cloth, on, shelf }: Room): string {
  const c = new Canvas(seed);
  // The hills reach across the whole canvas and down to its bottom, so they are clipped to the
  // pane. The frame comes afterwards and covers the cut edge.
  const window = (x: number) =>
    rect(x, 90, 170, 230, c.gradient(view)) +
    group(
      hills(c, 300, 46, '#1d2748') + ellipse(x + 110, 236, 16, 16, '#fff0bd', 'opacity=".9"'),
      `clip-path="${c.clip(rect(x, 90, 170, 230, '#000'))}"`,
    ) +
    `<rect x="${x}" y="90" width="170" height="230" fill="none" stroke="${shade(wall[0], 0.4)}" stroke-width="12"/>` +
    line(`M${x + 85} 90v230M${x} 196h170`, shade(wall[0], 0.4), 6);
  // low is where the cord ends. The halo is painted before the shade, which therefore stands out
  // dark against its own light.
  const lamp = (x: number, low: number) =>
    line(`M${x} 0V${low}`, '#120c12', 3) +
    glow(c, x, low + 24, 190, lampColour, 0.75) +
    shape(
      `M${x - 40} ${low + 30}Q${x - 36} ${low - 8} ${x} ${low - 8}Q${x + 36} ${low - 8} ${x + 40} ${low + 30}Z`,
      shade(lampColour, 0.55),
    ) +
    ellipse(x, low + 31, 38, 6, '#fff6d8');
  // The table is drawn around the middle of its top, then scaled and moved. Things stand 92 apart
  // and centred: three land at -92, 0 and 92, a single one at 0.
  const tableAt = (x: number, y: number, size: number, things: string[]) =>
    group(
      ellipse(0, 116, 150, 16, '#000', `opacity=".45" filter="${c.blur(8)}"`) +
        shape('M-150 0L-128 96Q0 122 128 96L150 0Z', c.gradient([cloth, shade(cloth, 0.62)])) +
        ellipse(0, 0, 152, 30, shade(cloth, 0.96)) +
        ellipse(0, -2, 152, 29, cloth) +
        things.map((name, index) => prop(name, (index - (things.length - 1) / 2) * 92, 16, 96)).join(''),
      `transform="translate(${x} ${y}) scale(${size})"`,
    );
  // The small side tables come before the large middle one, which is nearer and may overlap them.
  // Each lamp follows its table so that its light falls on the cloth.
  return c.svg(
    rect(0, 0, 900, 600, c.gradient(wall)) +
      (shelf ? bottles(c, shelf) : window(60) + window(365) + window(670)) +
      rect(0, 352, 900, 26, shade(wall[1], 0.5)) +
      rect(0, 378, 900, 222, c.gradient([shade(wall[1], 0.75), '#120b10'])) +
      bokeh(c, 16, [0, 60, 900, 280], [lampColour, '#ffffff'], [5, 16]) +
      tableAt(170, 400, 0.72, on.slice(0, 1)) +
      tableAt(735, 396, 0.7, on.slice(1, 2)) +
      lamp(170, 150) +
      lamp(735, 150) +
      tableAt(450, 444, 1.18, on.slice(2)) +
      lamp(450, 104) +
      finish(c, 0.4),
  );
}

/** A wall of bottles behind a bar. */
function bottles(c: Canvas, colours: string[]): string {
  return c.many(3, row => {
    // Shelves lie at 140, 228 and 316; the light under the lowest ends at 345, just above the
    // ledge at 352.
    const y = 140 + row * 88;
    return (
      c.many(30, index => {
        // Thirty bottles at steps of 29.5 run from 24 to 879.5, and with a width of 17 the last
        // still ends inside the 900.
        const x = 24 + index * 29.5;
        const tall = c.between(38, 58);
        const colour = c.pick(colours);
        // The neck reaches 2 into the body, so no seam shows between the two; label and highlight
        // are laid on top.
        return (
          rect(x, y - tall, 17, tall, colour, 'rx="4" opacity=".92"') +
          rect(x + 5, y - tall - 15, 7, 17, colour, 'rx="2"') +
          rect(x + 2, y - tall * 0.6, 13, tall * 0.3, '#fff4d8', 'opacity=".75"') +
          rect(x + 2.5, y - tall + 3, 3, tall - 8, '#fff', 'opacity=".4"')
        );
      }) +
      rect(0, y, 900, 9, '#6b3f24') +
      rect(0, y + 9, 900, 20, c.gradient(['#ffcf85 0% .6', '#ffcf85 100% 0']))
    );
  });
}

/** Books to the ceiling. */
export function bookshelves(seed: number, things: string[]): string {
  const c = new Canvas(seed);
  const spines = ['#8a2f3a', '#2f5a6b', '#c9963f', '#3f6b4a', '#5a3f6b', '#d9c7a0', '#a8552f'];
  return c.svg(
    rect(0, 0, 900, 600, '#3a2218') +
      c.many(5, row => {
        // The fifth shelf is at 448, below the table edge at 440, so the table painted later hides
        // its board and the feet of its books.
        const y = 96 + row * 88;
        let x = 10;
        let books = '';
        // Widths are random, so the row is filled until it passes 890 instead of by a count. The
        // last book may stick out past the right edge, where the picture cuts it off.
        while (x < 890) {
          const wide = c.between(10, 26);
          const tall = c.between(52, 76);
          books +=
            rect(x, y - tall, wide - 1.5, tall, c.pick(spines), 'rx="1.5"') +
            rect(x + 2, y - tall * 0.8, wide - 5.5, 3, '#f6e2b0', 'opacity=".7"');
          // A step is at least 10, which guarantees that the loop ends. About one book in
          // seventeen is followed by a gap of 24.
          x += wide + (c.random() < 0.06 ? 24 : 0);
        }
        return books + rect(0, y, 900, 12, c.gradient(['#8a5a38', '#4a2c1a']));
      }) +
      glow(c, 640, 220, 430, '#ffcf85', 0.6) +
      bulbs(c, [0, 30, 900, 20], 46, 18) +
      rect(0, 440, 900, 160, c.gradient(['#a8693f', '#3d2115'])) +
      rect(0, 440, 900, 3, '#ffdca0', 'opacity=".6"') +
      things
        .map((name, index) => {
          // Things stand 200 apart around the middle: two of them land at 350 and 550.
          const x = 450 + (index - (things.length - 1) / 2) * 200;
          return (
            ellipse(x, 500, 84, 13, '#000', `opacity=".5" filter="${c.blur(6)}"`) + prop(name, x, 512, 186)
          );
        })
        .join('') +
      finish(c, 0.4),
  );
}

/** A long-playing record, standing on its edge. */
export function record(c: Canvas): string {
  // The grooves' radii run from 62 to 136, between the label at 52 and the rim at 146. The two
  // pale wedges are the same shape turned half round the centre, like a reflection on vinyl.
  const [x, y, r] = [330, 330, 146];
  return (
    ellipse(x, y, r, r, c.gradient(['#2b2b38', '#07070c 45%', '#23232f'], [0, 0, 1, 1])) +
    c.many(
      11,
      index =>
        `<circle cx="${x}" cy="${y}" r="${62 + index * 7.4}" fill="none" stroke="#fff" stroke-width=".8" opacity=".16"/>`,
    ) +
    shape(
      `M${x} ${y}L${x - 96} ${y - 108}A${r} ${r} 0 0 1 ${x - 30} ${y - 142}ZM${x} ${y}L${x + 96} ${y + 108}A${r} ${r} 0 0 1 ${x + 30} ${y + 142}Z`,
      '#fff',
      'opacity=".12"',
    ) +
    ellipse(x, y, 52, 52, '#ff5f7a') +
    ellipse(x, y, 6, 6, '#12060f')
  );
}
