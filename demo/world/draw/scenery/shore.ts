/*
 * Composes lakeside scenes and the things that stand in them. shore is the frame: it picks colours
 * by hour, builds everything above the waterline once, lets lake mirror that string, and then adds
 * the near side and the finishing shadow. Callers supply the contents through two callbacks, and
 * house, harbour, pier, bank, lanterns, steamer and the like return markup that suits them. ridge
 * and forest are complete pictures of their own without water. Coordinates are fixed for a picture
 * 900 by 600.
 */
import { Canvas, ellipse, group, line, rect, shape } from '../svg';
import { bulbs, finish, glow } from './lights';
import { aurora, fir, firs, hills, lake, moon, sky, stars } from './nature';
import { performer } from './people';

/**
 * The colours of one time of day. Entries in sky and water are gradient stops, some with a
 * position and an opacity after the colour.
 */
type Hour = {
  sky: string[];
  far: string;
  near: string;
  /**
   * Laid over the reflection, so its opacity decides how much of the mirror image survives: faint
   * at the shore, dense towards the viewer.
   */
  water: [string, string];
  /**
   * Colour of a low sun and its glow; without it no sun is drawn.
   */
  sun?: string;
  stars?: boolean;
};

/**
 * The satisfies check keeps the four names as literal keys, so Shore can derive its hour from
 * them; a new entry here becomes a valid hour at once.
 */
const HOURS = {
  dawn: {
    sky: ['#5d7fa8', '#a9bfd0 45%', '#f3cfae 80%', '#ffe6c4'],
    far: '#8ba0b4',
    near: '#3f5468',
    water: ['#6f8ba4 0% .15', '#2f475c 100% .7'],
    sun: '#fff3d0',
  },
  day: {
    sky: ['#2f7fc4', '#7fbfe6 60%', '#d8f0f5'],
    far: '#5f9c9a',
    near: '#235a4a',
    water: ['#2f7fae 0% .2', '#0f4668 100% .75'],
  },
  dusk: {
    sky: ['#27204f', '#7a4380 40%', '#ef7d63 78%', '#ffc98a'],
    far: '#5a3b68',
    near: '#2a1f45',
    water: ['#4a2a58 0% .1', '#1a1233 100% .72'],
    sun: '#fff0bd',
  },
  night: {
    sky: ['#050818', '#0e2142 60%', '#1f4a5f'],
    far: '#12314a',
    near: '#071425',
    water: ['#0a1c33 0% .1', '#040a18 100% .7'],
    stars: true,
  },
} satisfies Record<string, Hour>;

type Shore = {
  seed: number;
  hour: keyof typeof HOURS;
  /** Where the water begins. */
  y?: number;
  /**
   * The lower and the upper colour of the aurora, in that order.
   */
  northernLights?: [string, string];
  /**
   * Centre of the moon as x and y; its radius is fixed at 22.
   */
  moonAt?: [number, number];
  /** What stands at the waterline, and is mirrored. */
  behind?: (c: Canvas, y: number) => string;
  /** What stands on this side. */
  front?: (c: Canvas, y: number) => string;
};

/** A lake, its far shore, and whatever is on it. */
export function shore({ seed, hour, y = 350, northernLights, moonAt, behind, front }: Shore): string {
  const c = new Canvas(seed);
  // The wider type is needed because the entries differ: sun and stars are missing from some, and
  // reading them from the narrow type would not compile.
  const look: Hour = HOURS[hour];
  // Everything in this string appears again in the water, so it is ordered from far to near and
  // holds nothing from this side of the lake. The sky runs 4 past the waterline, and the hills,
  // which would otherwise fill the picture to its foot, are cut at 2 below it.
  const scenery =
    sky(c, look.sky, y + 4) +
    (look.stars ? stars(c, 110, y * 0.8) : '') +
    (look.sun ? glow(c, 610, y - 26, 210, look.sun, 0.9) + ellipse(610, y - 34, 28, 28, look.sun) : '') +
    (northernLights ? aurora(c, y * 0.62, y * 0.62, northernLights, 0.9) : '') +
    (moonAt ? moon(c, moonAt[0], moonAt[1], 22) : '') +
    group(hills(c, y - 12, 96, look.far), `clip-path="${c.clip(rect(0, 0, 900, y + 2, '#000'))}"`) +
    group(hills(c, y, 40, look.near), `clip-path="${c.clip(rect(0, 0, 900, y + 2, '#000'))}"`) +
    firs(c, y + 2, 84, [22, 58], look.near) +
    (behind?.(c, y) ?? '');
  // scenery is one finished string used twice, so behind runs once and its random details match in
  // the reflection. front is called after the lake is built and is not mirrored.
  return c.svg(scenery + lake(c, y, scenery, look.water, 12) + (front?.(c, y) ?? '') + finish(c, 0.4));
}

/** A wooden house with lit windows, standing on (x, y). */
export function house(
  c: Canvas,
  x: number,
  y: number,
  width: number,
  height: number,
  wall: string,
  windows = 2,
  lit = true,
): string {
  const roof = height * 0.55;
  // Panes and the gaps around them are equally wide, so n windows need 2n + 1 parts: a width of 92
  // with two windows gives parts of 18.4, and panes start 18.4 and 55.2 from the left wall.
  const pane = width / (windows * 2 + 1);
  // The wall comes first, then a dark groove every 9 units, then a roof that overhangs by 7% of
  // the width on both sides, and the windows on top.
  return (
    rect(x, y - height, width, height, wall) +
    c.many(Math.floor(width / 9), index =>
      rect(x + index * 9, y - height, 1.2, height, '#000', 'opacity=".18"'),
    ) +
    shape(
      `M${x - width * 0.07} ${y - height}L${x + width / 2} ${y - height - roof}L${x + width * 1.07} ${y - height}Z`,
      '#1c1b2a',
    ) +
    c.many(windows, index => {
      const left = x + pane * (index * 2 + 1);
      const top = y - height * 0.72;
      // The glow is drawn before its pane so that the glass and its white frame stay crisp; an
      // unlit window gets cold blue glass and no glow.
      return (
        (lit ? glow(c, left + pane / 2, top + height * 0.18, pane * 2.1, '#ffc36b', 0.6) : '') +
        rect(
          left,
          top,
          pane,
          height * 0.36,
          lit ? '#ffdf9a' : '#9fc3d6',
          'stroke="#f6efe2" stroke-width="2.4"',
        ) +
        line(
          `M${left + pane / 2} ${top}v${height * 0.36}M${left} ${top + height * 0.18}h${pane}`,
          '#f6efe2',
          1.6,
        )
      );
    })
  );
}

/**
 * y is the waterline and x the middle of the pier.
 */
export function pier(y: number, x: number, width: number): string {
  const planks = Array.from({ length: 12 }, (_, index) => {
    // The power makes the planks lie close together far away and spread towards the viewer. Plank
    // 6 gets 0.5 ** 1.6, about 0.33: with y at 350 it lies at about 440, is about 1.29 times the
    // given width across and about 16 thick.
    const down = (index / 12) ** 1.6;
    const at = y + 8 + down * (600 - y);
    const half = width * (0.35 + down * 0.9);
    return rect(x - half, at, half * 2, 6 + down * 30, index % 2 ? '#7a5a44' : '#6b4c38');
  });
  return planks.join('');
}

/** This side's shore: grass, or the planks of a quay. */
export function bank(c: Canvas, y: number, kind: 'grass' | 'quay', night = false): string {
  // The grass is a single curved shape, highest at the left dip of its curve's control point and
  // closed along the bottom; quay takes the path below.
  if (kind === 'grass') {
    const green = night ? ['#1d3a33', '#0a1a1c'] : ['#5f9c4f', '#23512f'];
    return shape(`M0 ${y + 22}Q240 ${y - 14} 470 ${y + 8}T900 ${y - 4}V600H0Z`, c.gradient(green));
  }
  // The seams are 74 apart at the far edge and 190 at the foot, both counted from the middle at
  // 450, so they fan out as in perspective. Subtracting 6.5 centres the fourteen lines.
  return (
    rect(0, y, 900, 600 - y, c.gradient(night ? ['#6b4a4a', '#2a1a26'] : ['#b98d63', '#5f4029'])) +
    c.many(14, index =>
      line(
        `M${450 + (index - 6.5) * 74} ${y}L${450 + (index - 6.5) * 190} 600`,
        '#2a1a14',
        2,
        'opacity=".4"',
      ),
    ) +
    rect(0, y, 900, 5, '#fff', 'opacity=".3"')
  );
}

export function smoke(c: Canvas, x: number, y: number, colour = '#dfe6ee'): string {
  // Puffs climb 15 at a time, growing and fading from 0.3 to 0.09. The sine makes them sway
  // without using up random numbers. The count and the fade belong together: a thirteenth puff
  // would have an opacity below zero.
  return group(
    c.many(9, index =>
      ellipse(
        x + index * 7 + Math.sin(index) * 9,
        y - index * 15,
        7 + index * 3.4,
        6 + index * 3,
        colour,
        `opacity="${(0.3 - index * 0.026).toFixed(2)}"`,
      ),
    ),
    `filter="${c.blur(6)}"`,
  );
}

export function sailboat(x: number, y: number, size: number, sail: string): string {
  // Drawn around the foot of the mast at (0, 0), with the hull reaching 12 below it, then scaled
  // and moved to its place.
  return group(
    shape('M-30 0H30L20 12H-22Z', '#f4efe6') +
      line('M0 0V-70', '#3b2a22', 2.4) +
      shape('M3 -68Q34 -34 30 -6H3Z', sail) +
      shape('M-3 -60Q-24 -28 -22 -6H-3Z', '#fff', 'opacity=".9"'),
    `transform="translate(${x} ${y}) scale(${size})"`,
  );
}

/** The town's red sheds on the far side of the harbour. */
export function harbour(c: Canvas, y: number, lit: boolean): string {
  const walls = ['#a8392f', '#c9a24a', '#b5452f', '#3f6f7a', '#a8392f'];
  // Houses start 118 apart and are 92 or 108 wide, which leaves 26 or 10 between their walls. The
  // remainders vary width and height in different rhythms, giving heights of 62, 74, 86, 62 and
  // 74.
  return walls
    .map((wall, index) =>
      house(c, 60 + index * 118, y + 2, 92 + (index % 2) * 16, 62 + (index % 3) * 12, wall, 2, lit),
    )
    .join('');
}

/** A thousand paper lanterns drifting out. */
export function lanterns(c: Canvas, y: number): string {
  return c.many(54, index => {
    // Runs from 0 for the farthest lantern to almost 1 for the nearest. As it grows with the
    // index, near lanterns are painted over far ones.
    const far = index / 54;
    const x = c.between(0, 900);
    // The power crowds lanterns together near the far shore. Halfway through, 0.5 ** 1.5 * 200
    // puts one about 83 below the waterline at a size of 0.9.
    const at = y + 12 + far ** 1.5 * 200;
    const size = 0.35 + far * 1.1;
    const colour = c.pick(['#ffb04d', '#ffcf70', '#ff8a5c']);
    // From back to front: halo, paper body, and a blurred ellipse below it as its reflection in
    // the water.
    return (
      glow(c, x, at - 8 * size, 46 * size, colour, 0.8) +
      rect(
        x - 9 * size,
        at - 20 * size,
        18 * size,
        20 * size,
        c.gradient(['#ffe7b0', colour]),
        `rx="${3 * size}"`,
      ) +
      ellipse(x, at + 9 * size, 8 * size, 13 * size, colour, `opacity=".28" filter="${c.blur(3)}"`)
    );
  });
}

/** The white steamer that has run since 1907. */
export function steamer(c: Canvas, x: number, y: number): string {
  // y is the waterline, and the hull reaches 6 below it. The smoke comes first so that the funnel
  // hides where it begins. The bulbs run from near the mast tops to the wheelhouse roof, so their
  // coordinates must move along with those parts.
  return (
    smoke(c, x + 30, y - 128, '#3b3f4c') +
    shape(`M${x - 190} ${y - 34}H${x + 190}Q${x + 180} ${y + 6} ${x + 150} ${y + 6}H${x - 160}Z`, '#f6f1e6') +
    rect(x - 186, y - 22, 366, 6, '#b3352c') +
    rect(x - 120, y - 70, 230, 36, '#f9f5ec') +
    rect(x - 132, y - 77, 254, 8, '#8a5a34') +
    rect(x - 40, y - 104, 76, 28, '#f9f5ec') +
    rect(x - 47, y - 110, 90, 7, '#8a5a34') +
    rect(x + 14, y - 150, 24, 44, '#1d2230') +
    rect(x + 14, y - 140, 24, 9, '#d9a441') +
    c.many(8, index =>
      ellipse(x - 104 + index * 28, y - 52, 7, 7, '#ffd98a', 'stroke="#8a5a34" stroke-width="2"'),
    ) +
    line(`M${x - 170} ${y - 34}V${y - 130}M${x + 166} ${y - 34}V${y - 110}`, '#4a3426', 3) +
    bulbs(c, [x - 170, y - 128, x - 14, y - 110], 12, 6) +
    bulbs(c, [x + 36, y - 112, x + 166, y - 108], 10, 5)
  );
}

/** Ridges in the morning mist, with runners on the nearest. */
export function ridge(): string {
  const c = new Canvas(83);
  const layers = ['#c9a7a0', '#a17f8e', '#6f5c7c', '#41405f'];
  // The runner stands on (x, y) and is drawn from legs to head, so that the shirt covers the hips
  // and the arms cross in front of it.
  const runner = (x: number, y: number, size: number, shirt: string) =>
    group(
      line('M0 -34L-16 -20L-30 -26M0 -34L16 -22L10 0', '#171a2c', 7) +
        line('M2 -38L8 -62', shirt, 15) +
        line('M6 -60L-8 -50L-2 -40M8 -60L24 -52L32 -62', '#e8b48f', 5) +
        ellipse(12, -76, 8, 9, '#e8b48f') +
        shape('M3 -79Q8 -90 19 -84L20 -79Z', '#3a2a2a'),
      `transform="translate(${x} ${y}) scale(${size})"`,
    );
  return c.svg(
    sky(c, ['#48639a', '#d58f8f 50%', '#ffcf9a']) +
      glow(c, 640, 250, 330, '#ffe3a6', 0.95) +
      ellipse(640, 250, 38, 38, '#fff4cf') +
      layers
        .map((colour, index) => {
          // Ridges start at 330, 386, 442 and 498. Each is followed by a band of mist, with
          // opacity falling from 0.3 to 0.15, and the next ridge covers the lower part of that
          // band, which separates the layers.
          const y = 330 + index * 56;
          return (
            hills(c, y, 110 - index * 8, colour) +
            ellipse(450, y + 42, 620, 34, '#ffe6cc', `opacity="${0.3 - index * 0.05}" filter="${c.blur(16)}"`)
          );
        })
        .join('') +
      firs(c, 470, 46, [30, 74], '#2f3150') +
      shape('M0 500Q240 440 470 470T900 452V600H0Z', '#1d2138') +
      line('M-20 560Q260 470 480 492T920 470', '#8a6a5c', 16, 'opacity=".55"') +
      runner(300, 492, 1.15, '#ff6b4a') +
      runner(430, 488, 1.05, '#2fc4b2') +
      runner(545, 490, 1.1, '#f5c542') +
      runner(690, 484, 0.95, '#7f8cff') +
      finish(c, 0.4),
  );
}

/** Light falling through a wood, and a path into it. */
export function forest(seed: number, things: (c: Canvas) => string, night = false): string {
  const c = new Canvas(seed);
  const [top, haze, ground] = night ? ['#071425', '#1d4a55', '#0a1a1c'] : ['#234a3a', '#d9e6a0', '#1c3a26'];
  // Trunks get random places within equal slots. The width sets both their thickness and how wide
  // the clearing is.
  const trunks = (count: number, width: number, colour: string) =>
    c.many(count, index => {
      const x = ((index + c.between(0.1, 0.9)) / count) * 900;
      // Trunks near x = 470 are left out to keep the path and the light open. The clearing widens
      // with the trunks: 38.4 to either side for a width of 12, but 166.4 for 52.
      return Math.abs(x - 470) < width * 3.2 ? '' : rect(x, 0, width * c.between(0.7, 1.2), 470, colour);
    });
  // Trunks grow thicker and darker from back to front. The first two rows are painted before the
  // ground, which hides their ends; the last four come after it and stand on it. things is called
  // once those are in place, so what it returns is in front of the trees.
  return c.svg(
    rect(0, 0, 900, 600, c.gradient([top!, haze! + ' 62%', ground!])) +
      glow(c, 470, 270, 330, night ? '#7ad6c4' : '#fff6c4', 0.9) +
      trunks(22, 12, night ? '#16363f' : '#7d9a62') +
      c.many(8, index =>
        shape(
          `M${380 + index * 26} -20L${120 + index * 110} 520h70L${396 + index * 26} -20Z`,
          '#fffbd0',
          `opacity=".09" filter="${c.blur(5)}"`,
        ),
      ) +
      trunks(13, 22, night ? '#0d232c' : '#3f6140') +
      c.many(7, index =>
        fir(index * 150 + c.between(-20, 20), 486, c.between(90, 170), night ? '#0a1d24' : '#28512f'),
      ) +
      shape('M0 452Q450 430 900 452V600H0Z', c.gradient([night ? '#10302f' : '#4a7a3c', ground!])) +
      shape('M440 446Q470 500 330 600H640Q540 500 500 446Z', night ? '#2a4a46' : '#c4b07a', 'opacity=".8"') +
      trunks(4, 52, night ? '#06141a' : '#1e3524') +
      things(c) +
      finish(c, 0.4),
  );
}

export function bather(x: number, y: number, size: number, pose: 'yoga' | 'sitting'): string {
  if (pose === 'sitting') return performer(x, y, size, 'guitar', '#0b1020', '#ffb35c');
  const skin = '#1b2638';
  // The cross-legged figure rests on (x, y), with its hands meeting above the head at -104.
  return group(
    line('M0 -4L-30 -2L-6 -14M0 -4L30 -2L6 -14', skin, 11) +
      shape('M-13 -12Q-12 -54 0 -56Q12 -54 13 -12Z', skin) +
      ellipse(0, -70, 9, 11, skin) +
      ellipse(0, -82, 5, 4.5, skin) +
      line('M-11 -50L-22 -78L-1 -104M11 -50L22 -78L1 -104', skin, 6),
    `transform="translate(${x} ${y}) scale(${size})"`,
  );
}
