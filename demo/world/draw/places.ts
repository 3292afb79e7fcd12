/*
 * Draws places and close-ups as SVG text: the hall, a dining room, a sports field, the puck and a
 * wall of books, along with a record that is a fragment for another scene. The full scenes follow
 * one pattern: make a canvas, join fragments from the back to the front, and let finish add the
 * last layer. Those that are used more than once take a seed and their contents as arguments.
 * Random values come from the canvas in the order of the calls, so a call put in between changes
 * what later ones receive.
 */
import { beam, bokeh, bulbs, finish, glow } from './lights';
import { aurora, firs, hills, sky, stars } from './nature';
import { crowd } from './people';
import { shade, text } from './street';
import { Canvas, ellipse, group, line, prop, rect, shape } from './svg';

/** The ice hall under the northern lights, people on their way in. */
export function iceHall(): string {
  const c = new Canvas(101);
  // The curve reaches only halfway to its control point: the ridge is at y 225, not 120.
  const roof = 'M120 330Q450 120 780 330Z';
  // The snow starts at 446 and overlaps the foot of the wall, which ends at 448, so no gap shows.
  // The falling flakes come near the end because they lie over people and hall alike.
  return c.svg(
    sky(c, ['#040716', '#0b2344 60%', '#17566a']) +
      stars(c, 130, 300) +
      aurora(c, 210, 230, ['#35f0a5', '#7d5cff'], 1) +
      aurora(c, 290, 190, ['#4ad8ff', '#35f0a5'], 0.6) +
      hills(c, 400, 60, '#0a2234') +
      firs(c, 404, 74, [34, 84], '#061522') +
      glow(c, 450, 340, 470, '#37e0b0', 0.4) +
      shape(roof, c.gradient(['#2fe0ae', '#1b7f8f 45%', '#123a5c'])) +
      c.many(11, index => line(`M${150 + index * 60} 330Q${300 + index * 30} ${250 - Math.abs(5 - index) * -12} 450 ${150 + Math.abs(5 - index) * 3}`, '#bffff0', 1.4, 'opacity=".28"')) +
      rect(120, 330, 660, 118, c.gradient(['#ffe7ae', '#f7b35c'])) +
      c.many(23, index => rect(120 + index * 29.5, 330, 5, 118, '#143049')) +
      rect(120, 326, 660, 12, '#0f2c44') +
      rect(300, 346, 300, 44, '#0c2237', 'rx="6"') +
      text('REVONTULIHALLI', 450, 377, 27, '#7dffd8') +
      glow(c, 450, 368, 190, '#4affc8', 0.35) +
      rect(0, 446, 900, 160, c.gradient(['#dfeef6', '#8fb0c8 40%', '#2a4058'])) +
      ellipse(450, 462, 420, 34, '#ffd58a', `opacity=".55" filter="${c.blur(14)}"`) +
      c.many(16, index => {
        // Columns are 48 apart and move at most 14 either way, so neighbours keep their order and
        // stay at least 20 apart.
        const x = 90 + index * 48 + c.between(-14, 14);
        const size = c.between(0.8, 1.15);
        // Each figure is drawn with its feet near 0, 0 and then moved. They are painted from left
        // to right, not by their distance.
        return group(
          ellipse(0, 2, 13, 3.5, '#14283c', 'opacity=".4"') +
            line('M-4 -16L-6 0M4 -16L7 0', '#0b1826', 5) +
            shape('M-10 -14Q-11 -42 0 -43Q11 -42 10 -14Z', c.pick(['#0d1d2e', '#12344a', '#17b890', '#1c2438'])) +
            ellipse(0, -50, 6, 7, '#0b1826') +
            rect(-7, -44, 14, 5, c.pick(['#17b890', '#f3c969', '#e8f5ff']), 'rx="2"'),
          `transform="translate(${x} ${c.between(474, 520)}) scale(${size})"`,
        );
      }) +
      c.many(90, () => ellipse(c.between(0, 900), c.between(0, 600), c.between(0.8, 2.4), c.between(0.8, 2.4), '#fff', `opacity="${c.between(0.2, 0.8)}"`)) +
      finish(c, 0.35),
  );
}

/**
 * What sets one dining room apart from another. When shelf is given, bottles take the place of the
 * windows and view goes unused, though the type still asks for it.
 */
type Room = {
  seed: number;
  wall: [string, string];
  /** What is seen through the windows. */
  view: string[];
  lampColour: string;
  cloth: string;
  /**
   * Names of props, shared out by position: the first goes to the left table, the second to the
   * right one and the rest to the middle.
   */
  on: string[];
  shelf?: string[];
};

/** A dining room: windows to the evening, lamps over the tables. */
export function diningRoom({ seed, wall, view, lampColour, cloth, on, shelf }: Room): string {
  const c = new Canvas(seed);
  // Inside this function the name hides the browser's global window. Hills and the bright disc are
  // clipped to the pane, and the frame is drawn afterwards, over the clipped edge.
  const window = (x: number) =>
    rect(x, 90, 170, 230, c.gradient(view)) +
    group(hills(c, 300, 46, '#1d2748') + ellipse(x + 110, 236, 16, 16, '#fff0bd', 'opacity=".9"'), `clip-path="${c.clip(rect(x, 90, 170, 230, '#000'))}"`) +
    `<rect x="${x}" y="90" width="170" height="230" fill="none" stroke="${shade(wall[0], 0.4)}" stroke-width="12"/>` +
    line(`M${x + 85} 90v230M${x} 196h170`, shade(wall[0], 0.4), 6);
  // The cord ends at low and the shade hangs from 8 above it to 30 below, so low sets the height
  // of the whole lamp.
  const lamp = (x: number, low: number) =>
    line(`M${x} 0V${low}`, '#120c12', 3) +
    glow(c, x, low + 24, 190, lampColour, 0.75) +
    shape(`M${x - 40} ${low + 30}Q${x - 36} ${low - 8} ${x} ${low - 8}Q${x + 36} ${low - 8} ${x + 40} ${low + 30}Z`, shade(lampColour, 0.55)) +
    ellipse(x, low + 31, 38, 6, '#fff6d8');
  // Things are centred on the table, 92 apart: one stands at 0, two at -46 and 46, three at -92, 0
  // and 92. Everything is drawn round the middle of the table top, so size scales cloth, shadow
  // and things together.
  const tableAt = (x: number, y: number, size: number, things: string[]) =>
    group(
      ellipse(0, 116, 150, 16, '#000', `opacity=".45" filter="${c.blur(8)}"`) +
        shape('M-150 0L-128 96Q0 122 128 96L150 0Z', c.gradient([cloth, shade(cloth, 0.62)])) +
        ellipse(0, 0, 152, 30, shade(cloth, 0.96)) +
        ellipse(0, -2, 152, 29, cloth) +
        things.map((name, index) => prop(name, (index - (things.length - 1) / 2) * 92, 16, 96)).join(''),
      `transform="translate(${x} ${y}) scale(${size})"`,
    );
  // The side tables and their lamps come before the larger middle table, which stands nearer.
  // slice copes with a short list: a table without things is drawn bare.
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
    // Shelves at 140, 228 and 316. The light under the lowest ends at 345, just above the strip
    // that starts at 352.
    const y = 140 + row * 88;
    return (
      c.many(30, index => {
        // The last bottle starts at 879.5 and is 17 wide, so the row ends inside the 900 of the
        // picture.
        const x = 24 + index * 29.5;
        // With its neck a bottle rises at most 73, which keeps it below the shelf above: shelves
        // are 88 apart and 9 thick.
        const tall = c.between(38, 58);
        const colour = c.pick(colours);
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

/** Floodlights over a green field. */
export function playingField(seed: number, ball: boolean): string {
  const c = new Canvas(seed);
  // Eight lamps in two rows of four: the remainder gives the column and the whole part the row.
  // Index 5 is the second lamp of the lower row.
  const mast = (x: number) =>
    line(`M${x} 340V86`, '#20283c', 7) +
    rect(x - 36, 58, 72, 40, '#20283c', 'rx="4"') +
    c.many(8, index => ellipse(x - 25 + (index % 4) * 17, 69 + Math.floor(index / 4) * 18, 6, 6, '#fff')) +
    glow(c, x, 78, 230, '#eaf6ff', 0.9);
  // The stripes are 76 wide at the top of the grass and 210 at the bottom, measured from x 450, so
  // their edges run towards one point above the field. Six light ones leave the base green showing
  // between them. The last choice puts either the ball and its shadow or a crowd in front.
  return c.svg(
    sky(c, ['#141d44', '#4a3f7a 50%', '#e88a6a']) +
      hills(c, 318, 60, '#2b2a52') +
      rect(0, 286, 900, 66, c.gradient(['#3a3f66', '#1d2140'])) +
      c.many(420, () => ellipse(c.between(0, 900), c.between(292, 346), 2.8, 3.2, c.pick(['#ffcf70', '#ff7a5c', '#e8f0ff', '#5ca8ff', '#39406b']), `opacity="${c.between(0.4, 0.95)}"`)) +
      rect(0, 350, 900, 250, '#2f8f4a') +
      c.many(6, index => shape(`M${450 + (index * 2 - 6) * 76} 350H${450 + (index * 2 - 5) * 76}L${450 + (index * 2 - 5) * 210} 600H${450 + (index * 2 - 6) * 210}Z`, '#3ba55a')) +
      line('M450 350V600M0 352H900', '#fff', 3, 'opacity=".75"') +
      `<ellipse cx="450" cy="452" rx="170" ry="44" fill="none" stroke="#fff" stroke-width="4" opacity=".75"/>` +
      line('M372 350V292H528V350', '#fff', 5) +
      c.many(9, index => line(`M${380 + index * 17} 294V350`, '#fff', 0.8, 'opacity=".6"')) +
      mast(96) +
      mast(804) +
      beam(c, 96, 84, 420, 470, 300, '#eaf6ff', 0.4) +
      beam(c, 804, 84, 480, 470, 300, '#eaf6ff', 0.4) +
      (ball
        ? ellipse(452, 524, 84, 13, '#0a2a14', `opacity=".6" filter="${c.blur(6)}"`) + prop('jalkapallo', 450, 534, 176)
        : crowd(c, 548, 12, 84, '#0d1024', 0.45, '#ffcf9a')) +
      finish(c, 0.35),
  );
}

/** The puck, a moment before the whistle. */
export function puck(): string {
  const c = new Canvas(44);
  // The side of the puck and its top share the half-width 174 and the curve height 40, so the
  // ellipse closes the body without a seam. Change both together.
  return c.svg(
    rect(0, 0, 900, 600, c.gradient(['#050a18', '#123a55 55%', '#2a7a8a'])) +
      bokeh(c, 70, [0, 0, 900, 330], ['#5ff0c0', '#bfeaff', '#ffd27a', '#7a8cff', '#ffffff'], [8, 44]) +
      rect(0, 346, 900, 8, '#d8354a', `filter="${c.blur(5)}" opacity=".9"`) +
      rect(0, 354, 900, 246, c.gradient(['#a9d4e6', '#e6f5fb 40%', '#b8d8e8'])) +
      c.many(34, () => {
        // Starts left of the picture so that some scratches run in over the edge.
        const x = c.between(-80, 900);
        // The power gathers scratches towards the far side of the ice: a random 0.5 gives y of
        // about 453, while the midpoint would be 481.
        const y = 366 + c.random() ** 1.4 * 230;
        return line(`M${x} ${y}q${c.between(40, 120)} ${c.between(-16, 16)} ${c.between(120, 300)} ${c.between(-10, 10)}`, '#fff', c.between(0.8, 2.4), 'opacity=".7"');
      }) +
      shape('M420 354L360 600H520L480 354Z', '#d8354a', 'opacity=".55"') +
      ellipse(452, 520, 190, 26, '#1d4a60', `opacity=".5" filter="${c.blur(9)}"`) +
      shape('M276 446V498A174 40 0 0 0 624 498V446Z', c.gradient(['#05070d', '#2b303e 30%', '#10131c 70%', '#05070d'], [0, 0, 1, 0])) +
      ellipse(450, 446, 174, 40, c.gradient(['#3c4254', '#161a26'])) +
      `<ellipse cx="450" cy="446" rx="150" ry="32" fill="none" stroke="#5ff0c0" stroke-width="3" opacity=".8"/>` +
      text('REVONTULET', 450, 456, 30, '#5ff0c0', 'opacity=".9"') +
      c.many(60, () => {
        const x = 640 + c.random() * 190;
        // The spray fans out to the right, since the possible height grows with x: up to 25 at
        // 640, 100 at 760 and nearly 144 at 830.
        return ellipse(x, 500 - (c.random() * (x - 600)) / 1.6, c.between(1, 5), c.between(1, 5), '#fff', `opacity="${c.between(0.4, 1)}"`);
      }) +
      prop('maila', 730, 536, 270) +
      finish(c, 0.3),
  );
}

/** Books to the ceiling. */
export function bookshelves(seed: number, things: string[]): string {
  const c = new Canvas(seed);
  const spines = ['#8a2f3a', '#2f5a6b', '#c9963f', '#3f6b4a', '#5a3f6b', '#d9c7a0', '#a8552f'];
  return c.svg(
    rect(0, 0, 900, 600, '#3a2218') +
      c.many(5, row => {
        // Shelves stand at 96, 184 and so on to 448. The table top drawn later from 440 hides the
        // lowest board, so its books seem to stand behind the table.
        const y = 96 + row * 88;
        let x = 10;
        let books = '';
        // Each book moves x on by at least 10, so the loop ends. The last one may run past 900,
        // where the picture cuts it off.
        while (x < 890) {
          const wide = c.between(10, 26);
          // At most 76, which is the room between shelves: 88 less the board's 12.
          const tall = c.between(52, 76);
          books +=
            rect(x, y - tall, wide - 1.5, tall, c.pick(spines), 'rx="1.5"') +
            rect(x + 2, y - tall * 0.8, wide - 5.5, 3, '#f6e2b0', 'opacity=".7"');
          // About one book in seventeen is followed by a gap of 24, which breaks up the row.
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
          // Centres the row on 450 with 200 between things: three stand at 250, 450 and 650.
          const x = 450 + (index - (things.length - 1) / 2) * 200;
          return ellipse(x, 500, 84, 13, '#000', `opacity=".5" filter="${c.blur(6)}"`) + prop(name, x, 512, 186);
        })
        .join('') +
      finish(c, 0.4),
  );
}

/** A long-playing record, standing on its edge. */
export function record(c: Canvas): string {
  // The place is fixed, so a scene that uses the record must keep this spot free. The grooves run
  // from radius 62 to 136, between the label at 52 and the rim at 146.
  const [x, y, r] = [330, 330, 146];
  return (
    ellipse(x, y, r, r, c.gradient(['#2b2b38', '#07070c 45%', '#23232f'], [0, 0, 1, 1])) +
    c.many(11, index => `<circle cx="${x}" cy="${y}" r="${62 + index * 7.4}" fill="none" stroke="#fff" stroke-width=".8" opacity=".16"/>`) +
    shape(`M${x} ${y}L${x - 96} ${y - 108}A${r} ${r} 0 0 1 ${x - 30} ${y - 142}ZM${x} ${y}L${x + 96} ${y + 108}A${r} ${r} 0 0 1 ${x + 30} ${y + 142}Z`, '#fff', 'opacity=".12"') +
    ellipse(x, y, 52, 52, '#ff5f7a') +
    ellipse(x, y, 6, 6, '#12060f')
  );
}
