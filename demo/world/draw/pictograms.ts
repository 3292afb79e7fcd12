/*
 * Builds square product pictures, mostly from ready-made props that are placed, recoloured or
 * painted over. The general functions take names of props, while the drinks have functions of
 * their own because they need hand-made shapes or filters. Each call makes a fresh canvas of SIZE
 * by SIZE and returns its SVG text.
 */
import { Canvas, group, prop, rect, shape } from './svg';

/** Things side by side, overlapping a little, in a square picture. */
export function pictogram(...names: string[]): string {
  const c = new Canvas(1, SIZE, SIZE);
  // One thing fills the square, two take 0.72 of it each and three 0.6. Other counts fall back to
  // 0.5, and an empty list gives an empty picture.
  const share = [1, 0.72, 0.6][names.length - 1] ?? 0.5;
  // The check for a single name avoids dividing by zero. Two things stand 56 apart, three 40.
  const step = names.length > 1 ? (SIZE * (1 - share)) / (names.length - 1) : 0;
  // Every second thing is raised to the top. Three things have size 120, x at 60, 100 and 140, and
  // y at 200, 120 and 200.
  return c.svg(
    names
      .map((name, index) =>
        prop(name, (SIZE * share) / 2 + index * step, SIZE - (index % 2) * SIZE * (1 - share), SIZE * share),
      )
      .join(''),
  );
}

/** One thing in another colour: turned so many degrees round the colour wheel. */
export function recoloured(name: string, degrees: number): string {
  const c = new Canvas(1, SIZE, SIZE);
  return c.svg(prop(name, SIZE / 2, SIZE, SIZE, `style="filter:hue-rotate(${degrees}deg)"`));
}

/**
 * Declared below its users, which works because they read it when called and not while the module
 * loads.
 */
export const SIZE = 200;

export function waterBottle(): string {
  const c = new Canvas(1, SIZE, SIZE);
  const body =
    'M82 46Q82 62 70 74Q58 86 58 104V176Q58 192 74 192H126Q142 192 142 176V104Q142 86 130 74Q118 62 118 46Z';
  // The label is 84 wide from x 58, exactly the width of the body below its shoulders, so it needs
  // no clipping.
  return c.svg(
    shape(body, c.gradient(['#8fd8ff', '#d8f4ff 28%', '#6cc4f7 70%', '#3a98dd'], [0, 0, 1, 0])) +
      shape('M58 118Q100 108 142 118V176Q142 192 126 192H74Q58 192 58 176Z', '#3fb0ee', 'opacity=".35"') +
      rect(58, 112, 84, 42, c.gradient(['#2f7fe0', '#5aa8ff 35%', '#1f5fc4'], [0, 0, 1, 0])) +
      shape('M58 140Q79 126 100 138T142 134V154H58Z', '#e9f7ff', 'opacity=".9"') +
      rect(68, 84, 9, 96, '#fff', 'rx="4.5" opacity=".65"') +
      rect(80, 14, 40, 28, c.gradient(['#1f62cc', '#5aa2ff 40%', '#1a4fa8'], [0, 0, 1, 0]), 'rx="7"') +
      rect(78, 38, 44, 9, c.gradient(['#174a9c', '#3f86e8 40%', '#123c80'], [0, 0, 1, 0]), 'rx="4"'),
  );
}

/** The red wine's glass, filled anew. */
export function whiteWine(): string {
  const c = new Canvas(1, SIZE, SIZE);
  // Traced to fit the glass of the prop at full size; it has to be redrawn if the prop is moved or
  // scaled.
  const wine =
    'M57 61H144Q153 63 153.5 80Q153 99 137 108.5L104 125Q100 127 96 125L63 108.5Q47 99 46.5 80Q47 63 57 61Z';
  return c.svg(
    prop('viini', SIZE / 2, SIZE, SIZE) +
      shape(wine, c.gradient(['#f7ec9c', '#fff6bd 35%', '#eed873'], [0, 0, 1, 0.4])) +
      shape(wine, c.gradient(['#fff 0% 0', '#c9a63a 100% .45'])) +
      rect(126, 58, 10, 16, '#fff', 'rx="5" opacity=".55" transform="rotate(-24 131 66)"'),
  );
}

/** Cider in a tumbler, and what it was made of. */
export function cider(): string {
  const c = new Canvas(1, SIZE, SIZE);
  // Keeps red, takes green to 0.8 and blue to 0.34, so white turns amber while black stays black.
  const golden = c.filter('<feColorMatrix values="1 0 0 0 0  0 0.8 0 0 0  0 0 0.34 0 0  0 0 0 1 0"/>');
  // The tint covers y 54 to 186, which leaves the rim and the foot of the glass in their own
  // colours.
  const drink = c.clip(rect(0, SIZE * 0.27, SIZE, SIZE * 0.66, '#000'));
  const glass = prop('maito', SIZE * 0.42, SIZE, SIZE);
  return c.svg(
    glass +
      group(group(glass, `filter="${golden}"`), `clip-path="${drink}"`) +
      prop('vihreaomena', SIZE * 0.76, SIZE, SIZE * 0.48),
  );
}
