/*
 * Paints things on a table before a blurred room, or one thing alone on a stand. The mood picks a
 * set of colours, and the picture is joined from the wall forward, with the finish last. A single
 * Canvas serves the whole picture, so its paints and chance are shared with what a caller draws
 * through it.
 */
import { Canvas, ellipse, group, prop, rect } from '../svg';
import { bokeh, finish, glow } from './lights';

type Mood = { wall: string[]; lights: string[]; wood: [string, string]; glow: string };

/**
 * "satisfies" checks each mood but keeps the keys exact, so MoodName below lists just these names
 * and a mistyped mood fails to compile.
 */
const MOODS = {
  lamplight: {
    wall: ['#1f1218', '#5a2f22'],
    lights: ['#ffb35c', '#ffd98a', '#ff8a5c'],
    wood: ['#9a5f35', '#3d2115'],
    glow: '#ffc37a',
  },
  arena: {
    wall: ['#0a1426', '#164a5a'],
    lights: ['#5ff0c0', '#bfeaff', '#7a8cff'],
    wood: ['#4a6275', '#152230'],
    glow: '#8ff5dc',
  },
  daylight: {
    wall: ['#cfe6e4', '#f6ead0'],
    lights: ['#ffffff', '#fff3c9', '#bfe3d4'],
    wood: ['#d9ae7a', '#8a5f3a'],
    glow: '#ffffff',
  },
  neon: {
    wall: ['#170a2a', '#4a1450'],
    lights: ['#ff5fa2', '#5cd6ff', '#b07aff'],
    wood: ['#5a2f5c', '#1c0d26'],
    glow: '#ff9ad0',
  },
  garden: {
    wall: ['#2b5a3a', '#c9b45a'],
    lights: ['#fff0a8', '#d9f0a0', '#ffd27a'],
    wood: ['#a8763f', '#4a2f1a'],
    glow: '#fff3b5',
  },
  night: {
    wall: ['#060a1c', '#1d2f5c'],
    lights: ['#ffc46b', '#7aa8ff', '#ff9a6b'],
    wood: ['#4a3a4a', '#15101c'],
    glow: '#ffd08a',
  },
} satisfies Record<string, Mood>;

type MoodName = keyof typeof MOODS;

/** Things on a table, the room behind them out of focus. Each [name, centre, size]. */
export function table(
  seed: number,
  mood: MoodName,
  things: [name: string, x: number, size: number][],
  above?: (c: Canvas) => string,
): string {
  const c = new Canvas(seed);
  // Renamed because glow is also the imported function called below.
  const { wall, lights, wood, glow: shine } = MOODS[mood];
  // Far edge of the table. What "above" draws comes before the wood, so anything hanging lower
  // than 408 is hidden.
  const edge = 408;
  return c.svg(
    rect(0, 0, 900, 600, c.gradient(wall)) +
      glow(c, 450, 250, 460, shine, 0.5) +
      bokeh(c, 34, [0, 20, 900, 330], lights, [10, 46]) +
      (above?.(c) ?? '') +
      rect(0, edge, 900, 600 - edge, c.gradient(wood)) +
      c.many(22, () => {
        // The power crowds the grain towards the far edge: 0.5 gives 408 + 67 = 475 instead of
        // 503, and the lowest stays under 598.
        const y = edge + c.random() ** 1.5 * 190;
        return rect(c.between(-100, 700), y, c.between(200, 560), 1.6, '#000', 'opacity=".14"');
      }) +
      rect(0, edge, 900, 3, '#fff', 'opacity=".35"') +
      ellipse(450, edge + 40, 400, 46, shine, `opacity=".32" filter="${c.blur(20)}"`) +
      things
        .map(([name, x, size]) => {
          // Larger things stand further forward: size 200 has its foot at 472, size 280 at 485.6.
          const foot = edge + 30 + size * 0.17;
          // The reflection is the same picture flipped about its own foot, so it hangs down from
          // there. It starts 3% of the size higher, behind the real thing, which comes last and
          // covers the seam. Things later in the list cover earlier ones.
          return (
            ellipse(
              x + size * 0.04,
              foot - size * 0.04,
              size * 0.44,
              size * 0.085,
              '#000',
              `opacity=".5" filter="${c.blur(7)}"`,
            ) +
            group(
              prop(name, 0, 0, size),
              `transform="translate(${x} ${foot - size * 0.03}) scale(1 -1) " opacity=".13"`,
            ) +
            prop(name, x, foot, size)
          );
        })
        .join('') +
      finish(c, 0.42),
  );
}

/** One thing on a plain stand: for coupons. */
export function offer(seed: number, thing: string, [light, dark]: [string, string]): string {
  const c = new Canvas(seed);
  // Twelve rays 30 degrees apart close the circle around (560, 270), near the middle of the thing,
  // which spans 108 to 438 in height. At 900 long they pass even the farthest corner, about 650
  // away.
  return c.svg(
    rect(0, 0, 900, 600, c.radial([light, dark], [0.62, 0.42, 0.75])) +
      c.many(12, index =>
        group(
          rect(-26, 0, 52, 900, '#fff', 'opacity=".05"'),
          `transform="translate(560 270) rotate(${index * 30 + 12})"`,
        ),
      ) +
      bokeh(c, 18, [0, 0, 900, 560], ['#ffffff', light], [6, 30]) +
      ellipse(560, 440, 230, 42, '#000', `opacity=".28" filter="${c.blur(14)}"`) +
      ellipse(560, 432, 190, 34, light) +
      ellipse(560, 426, 190, 34, '#fff', 'opacity=".22"') +
      prop(thing, 560, 438, 330) +
      finish(c, 0.4),
  );
}
