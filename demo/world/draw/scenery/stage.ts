/*
 * Builds whole pictures of stages and halls as SVG text, one from options and the others with
 * fixed contents. A picture starts with its own Canvas, joins the markup of its layers from back
 * to front, and hands the result to c.svg, which wraps it with the gradients, blurs and clips
 * gathered on the way. Later strings cover earlier ones, so the order of the + terms is the depth
 * of the scene. The Canvas also holds one stream of chance, so a draw added or moved changes the
 * values that come after it.
 */
import { Canvas, ellipse, line, prop, rect, shape } from '../svg';
import { beam, bokeh, bulbs, finish, glow } from './lights';
import { crowd, performer, type Pose } from './people';

type Stage = {
  seed: number;
  /** Top and bottom of the back wall. */
  wall: [string, string];
  /**
   * Cloth colour; without it no curtains hang. It goes into gradient stops, which are split at
   * spaces, so it must hold none.
   */
  curtain?: string;
  bricks?: boolean;
  /**
   * Needs at least one "#rrggbb" colour. The first tints the floor and the glow on the wall, and
   * each one adds a pair of beams.
   */
  lamps: string[];
  performers?: [pose: Pose, x: number, size?: number][];
  /** Things standing on the stage, with their place and size. */
  props?: [name: string, x: number, size: number][];
  candles?: boolean;
  strings?: boolean;
  /**
   * 0 leaves the crowd out; only a missing value becomes 0.3.
   */
  audience?: number;
};

/** A stage seen from the audience. */
export function stage({
  seed,
  wall,
  curtain,
  bricks,
  lamps,
  performers = [],
  props = [],
  candles,
  strings,
  audience = 0.3,
}: Stage): string {
  const c = new Canvas(seed);
  // Shared height for what stands here: shadows lie at 454 and props have their feet at 460, so
  // moving it moves them together.
  const floor = 424;
  const lit = lamps[0]!;
  // The two beams of a lamp mirror each other: their x values add up to 900, as 130 and 770 do.
  // Each further lamp brings its pair 70 closer on both sides, so from the sixth on they cross the
  // middle.
  return c.svg(
    rect(0, 0, 900, 600, c.gradient(wall)) +
      (bricks ? brickwork(c, floor) : '') +
      ellipse(450, 300, 420, 300, c.radial([`${lit} 0% .5`, `${lit} 60% .14`, `${lit} 100% 0`])) +
      bokeh(c, 26, [40, 30, 820, 260], lamps, [4, 18]) +
      shape(`M0 ${floor}H900V600H0Z`, c.gradient([mix(lit), '#120c16'])) +
      ellipse(450, floor + 26, 330, 34, c.radial([`${lit} 0% .7`, `${lit} 100% 0`])) +
      lamps
        .flatMap((colour, index) => [
          beam(c, 130 + index * 70, -8, 330 + index * 60, floor + 40, 170, colour, 0.55),
          beam(c, 770 - index * 70, -8, 570 - index * 60, floor + 40, 170, colour, 0.55),
        ])
        .join('') +
      (candles ? candlelight(c, floor) : '') +
      props
        .map(
          ([name, x, size]) =>
            ellipse(x, floor + 30, size * 0.42, size * 0.07, '#000', `opacity=".5" filter="${c.blur(5)}"`) +
            prop(name, x, floor + 36, size),
        )
        .join('') +
      performers
        .map(([pose, x, size = 1.6]) => performer(x, floor + 34, size, pose, '#140b14', lit))
        .join('') +
      (curtain ? curtains(c, curtain) : '') +
      (strings ? bulbs(c, [0, 60, 450, 70], 60, 12) + bulbs(c, [450, 70, 900, 60], 60, 12) : '') +
      (audience > 0 ? crowd(c, 536, 13, 80, '#08060d', audience, lit) : '') +
      finish(c, 0.4),
  );
}

/**
 * Dims a "#rrggbb" colour and lifts it off black, so channels run from 14 to 129: "#ffe0a0" gives
 * rgb(129,115,86). The result has no spaces because it is used as a gradient stop.
 */
function mix(colour: string): string {
  const channel = (from: number) => Math.round(parseInt(colour.slice(from, from + 2), 16) * 0.45 + 14);
  return `rgb(${channel(1)},${channel(3)},${channel(5)})`;
}

/**
 * Bricks sit on a 54 by 22 grid with 3 left for the joints. A height of 424 gives 20 rows reaching
 * to 437, and the floor painted later hides the overhang. Odd rows shift left by half a brick, and
 * 18 columns still pass the right edge at 942.
 */
function brickwork(c: Canvas, height: number): string {
  return c.many(Math.ceil(height / 22), row =>
    c.many(18, column =>
      rect(
        column * 54 - (row % 2) * 27,
        row * 22,
        51,
        19,
        '#fff',
        `rx="2" opacity="${c.between(0.01, 0.09).toFixed(3)}"`,
      ),
    ),
  );
}

function curtains(c: Canvas, colour: string): string {
  const cloth = c.gradient([colour, `${colour} 60%`, '#1a060c'], [0, 0, 0, 1]);
  // Runs sideways across the box of whatever it fills, so each 38 wide strip shows one full fold.
  const fold = c.gradient(['#000 0% .45', '#fff 30% .12', '#000 60% .1', '#000 100% .45'], [0, 0, 1, 0]);
  const side = (flip: number) => {
    // Mirrors a place for the right side, so both curtains come from the same numbers.
    const x = (place: number) => (flip > 0 ? place : 900 - place);
    const drape = `M${x(0)} 0H${x(250)}Q${x(214)} 210 ${x(96)} 300Q${x(150)} 400 ${x(140)} 470H${x(0)}Z`;
    const clip = c.clip(shape(drape, '#000'));
    // A rect needs its left edge, and mirroring swaps the edges, hence the extra 38: the first
    // strip on the right starts at 900 - 38 = 862. Seven strips cover 266, a little more than the
    // drape's 250, and the clip trims the rest.
    return (
      shape(drape, cloth) +
      `<g clip-path="${clip}">${c.many(7, index => rect(x(index * 38 + (flip > 0 ? 0 : 38)), 0, 38, 480, fold))}</g>` +
      line(`M${x(2)} 306Q${x(60)} 318 ${x(100)} 298`, '#e8b85a', 7)
    );
  };
  const swags = c.many(5, index => {
    const x = index * 180;
    return shape(`M${x} 0H${x + 180}V44Q${x + 90} 104 ${x} 44Z`, cloth, 'stroke="#e8b85a" stroke-width="3"');
  });
  return side(1) + side(-1) + swags;
}

function candlelight(c: Canvas, floor: number): string {
  return c.many(46, index => {
    // The first 26 candles stand at the back, so the 20 larger ones in front are painted over
    // them.
    const back = index < 26;
    const x = c.between(20, 880);
    const y = back ? floor + c.between(-6, 12) : floor + c.between(46, 92);
    const tall = back ? c.between(12, 34) : c.between(26, 50);
    // The flame's centre is 6 above the candle and its half height is 6, so it just touches the
    // top.
    return (
      rect(x - 3.4, y - tall, 6.8, tall, '#f3e3c8', 'opacity=".9"') +
      glow(c, x, y - tall - 6, back ? 30 : 46, '#ffb35c', 0.85) +
      ellipse(x, y - tall - 6, 2.6, 6, '#fff4d6')
    );
  });
}

/** Rays, smoke and a wall of light: the loudest night of the year. */
export function arenaShow(): string {
  const c = new Canvas(71);
  // The indexes below wrap with % 4, which must follow the length of this list.
  const colours = ['#ff3d8b', '#31d7ff', '#8b5cff', '#ffb13d'];
  return c.svg(
    rect(0, 0, 900, 600, c.gradient(['#080414', '#2a0f4a 55%', '#7a1e63'])) +
      rect(
        250,
        90,
        400,
        250,
        c.gradient(['#ff5fa2', '#8b3dff', '#1fb8ff'], [0, 0, 1, 1]),
        `rx="10" opacity=".9" filter="${c.blur(1)}"`,
      ) +
      c.many(9, index =>
        rect(262 + index * 43, 330 - 30 - c.between(20, 190), 30, 260, '#0c0418', 'opacity=".28"'),
      ) +
      c.many(11, index => {
        const x = 40 + index * 82;
        // The factor decides how far the beam swings: at x = 40 it aims between 778, across the
        // middle, for -0.8 and -247 for 1.7.
        return beam(c, x, 24, 450 + (x - 450) * c.between(-0.8, 1.7), 480, 120, colours[index % 4]!, 0.7);
      }) +
      c.many(7, index =>
        beam(c, 150 + index * 100, 402, 450 + (index - 3) * 230, -60, 46, colours[(index + 1) % 4]!, 0.6),
      ) +
      line('M20 24H880M20 10H880', '#0a0612', 6) +
      rect(120, 392, 660, 60, '#12081e') +
      glow(c, 450, 390, 330, '#ff8ad0', 0.55) +
      performer(450, 396, 1.7, 'guitar', '#0b0512', '#ff9ad5') +
      performer(300, 394, 1.4, 'guitar', '#0b0512', '#31d7ff') +
      performer(600, 394, 1.4, 'singer', '#0b0512', '#ffb13d') +
      ellipse(450, 430, 520, 60, '#e8a6ff', `opacity=".2" filter="${c.blur(22)}"`) +
      crowd(c, 462, 22, 50, '#1c0b2e', 0.6, '#ff7ac0') +
      crowd(c, 510, 15, 72, '#0e0619', 0.55, '#8b5cff') +
      crowd(c, 566, 10, 98, '#05020b', 0.5) +
      finish(c, 0.25),
  );
}

/** A dark cinema: the beam, the screen and the back of the heads. */
export function cinema(): string {
  const c = new Canvas(36);
  // The scratches keep to x 190 to 710 and y 72 to 368, inside the screen. The light beam comes
  // after screen and curtains, so it lies over both.
  return c.svg(
    rect(0, 0, 900, 600, c.gradient(['#12070c', '#2a0d14', '#0a0407'])) +
      rect(180, 70, 540, 300, c.gradient(['#f5efe0', '#cfc6b2']), 'rx="4"') +
      ellipse(570, 170, 46, 46, '#fffdf4') +
      shape('M180 320Q300 250 420 300T720 270V370H180Z', '#8f8778') +
      performer(380, 346, 1.35, 'hat', '#2b2722', '#f5efe0') +
      performer(456, 346, 1.2, 'singer', '#2b2722', '#f5efe0') +
      c.many(30, () =>
        line(`M${c.between(190, 710)} 72v296`, '#5b5346', 0.8, `opacity="${c.between(0.05, 0.3)}"`),
      ) +
      shape('M170 60H730V380H170Z', 'none', 'stroke="#1a0a0d" stroke-width="14"') +
      shape('M0 0H120Q90 300 120 470H0ZM900 0H780Q810 300 780 470H900Z', c.gradient(['#8a1f2d', '#3a0b14'])) +
      c.many(8, index =>
        line(`M${14 + (index % 4) * 30 + (index > 3 ? 786 : 0)} 0V470`, '#1a0508', 5, 'opacity=".35"'),
      ) +
      shape('M450 -200L180 70H720Z', c.gradient(['#fff6dc 0% .5', '#fff6dc 100% .08'])) +
      ellipse(450, 400, 420, 70, '#ffefcb', `opacity=".16" filter="${c.blur(18)}"`) +
      c.many(3, row => {
        const y = 440 + row * 56;
        const size = 70 + row * 22;
        // One seat more than fills the width, because the middle row is shifted left by half a
        // seat: 10 seats of 92 would end at 874, the eleventh at 966.
        const seats = Math.ceil(900 / size) + 1;
        return c.many(seats, index => {
          const x = index * size - (row % 2) * (size / 2);
          // Each seat draws a chance, taken or not. The head goes before the seat, whose back
          // hides its lower edge.
          const head =
            c.random() < 0.62 ? ellipse(x + size / 2, y - 12, size * 0.17, size * 0.2, '#0b0507') : '';
          return (
            head + rect(x + 3, y, size - 6, 120, c.gradient(['#a32638', '#3d0d16']), `rx="${size * 0.2}"`)
          );
        });
      }) +
      finish(c, 0.35),
  );
}
