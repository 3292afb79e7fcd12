/*
 * Draws human figures as flat silhouettes with a rim of light. Both exported functions get that
 * rim the same way: they build the figure in one fill colour, copy the markup with that colour
 * swapped for the light, and put the copy behind, slightly offset. crowd fills a row from random
 * persons, some given raised arms, while performer places one fixed pose without any random
 * numbers.
 */
import { type Canvas, ellipse, group, line, rect, shape } from '../svg';

/** The backs of a standing crowd, some with their arms in the air, edged by the light in front of them. */
export function crowd(
  canvas: Canvas,
  y: number,
  count: number,
  size: number,
  fill: string,
  lively = 0.35,
  light?: string,
): string {
  const people = canvas.many(count, index => {
    // Everyone has a slot of their own, so the row has no big holes. It is one size wider than the
    // canvas and starts half a size to the left, which lets figures be cut by the edges: 17 people
    // of size 62 on a width of 900 get slots of about 56.6.
    const x = ((index + canvas.between(0.1, 0.9)) / count) * (canvas.width + size) - size / 2;
    const top = y + canvas.between(-size * 0.28, size * 0.22);
    return person(canvas, x, top, size * canvas.between(0.88, 1.12), fill, canvas.random() < lively);
  });
  // The swap is plain text replacement, so fill must not be empty and must reach the markup
  // exactly as passed. The dark copy sits 2.5 lower, which leaves the lit one visible along heads
  // and shoulders.
  return light
    ? group(people.replaceAll(fill, light), 'opacity=".55"') + group(people, 'transform="translate(0 2.5)"')
    : people;
}

/**
 * Here y is the middle of the head, not the feet. The body runs down to three sizes below it and
 * has no legs, so the row must stand low enough for the picture's edge or something in front to
 * hide the end.
 */
function person(canvas: Canvas, x: number, y: number, size: number, fill: string, cheering: boolean): string {
  const head = size * 0.2;
  const shoulder = size * canvas.between(0.4, 0.5);
  const body =
    ellipse(x, y, head * 0.86, head, fill) +
    (canvas.random() < 0.3 ? ellipse(x, y - head * 1.02, head * 0.34, head * 0.32, fill) : '') +
    rect(x - head * 0.4, y + head * 0.5, head * 0.8, head, fill) +
    shape(
      `M${x - shoulder} ${y + size * 3}V${y + head * 2.5}Q${x - shoulder} ${y + head * 1.35} ${x} ${y + head * 1.25}Q${x + shoulder} ${y + head * 1.35} ${x + shoulder} ${y + head * 2.5}V${y + size * 3}Z`,
      fill,
    );
  return cheering ? body + arms(canvas, x, y, size, shoulder, fill) : body;
}

function arms(canvas: Canvas, x: number, y: number, size: number, shoulder: number, fill: string): string {
  // Six in ten cheer with both arms; the others raise one, on a random side.
  const sides = canvas.random() < 0.6 ? [-1, 1] : [canvas.pick([-1, 1])];
  return sides
    .map(side => {
      const elbow = [x + side * shoulder * canvas.between(1.05, 1.4), y + size * canvas.between(-0.02, 0.12)];
      // The hand ends 0.4 to 0.62 of the size above the middle of the head, whose top is at 0.2,
      // so it clears the hair.
      const hand = [x + side * shoulder * canvas.between(0.6, 1.2), y - size * canvas.between(0.4, 0.62)];
      return (
        line(
          `M${x + side * shoulder * 0.82} ${y + size * 0.42}L${elbow.join(' ')}L${hand.join(' ')}`,
          fill,
          size * 0.125,
        ) + ellipse(hand[0]!, hand[1]! - size * 0.03, size * 0.075, size * 0.085, fill)
      );
    })
    .join('');
}

export type Pose = 'singer' | 'guitar' | 'cello' | 'violin' | 'hat' | 'dancer' | 'accordion' | 'standing';

/** Someone on a stage, standing on (x, y); about 100 high at size 1. */
export function performer(
  x: number,
  y: number,
  size: number,
  pose: Pose,
  fill: string,
  light: string,
): string {
  const wood = '#8a3f1d';
  const legs =
    pose === 'dancer'
      ? line('M-5 -34L-22 -4M6 -34L16 -16L34 -12', fill, 8)
      : line('M-7 -34L-10 0M7 -34L11 0', fill, 8);
  // Feet are at 0 and upwards is negative; the head's middle at -88 and its radius of 11 put the
  // top at -99.
  const body = legs + shape('M-14 -34Q-15 -74 0 -76Q15 -74 14 -34Z', fill) + ellipse(0, -88, 9, 11, fill);
  // The whole table is built on every call and one entry is used. Its Record type makes the
  // compiler demand an entry for a newly added pose.
  const extras: Record<Pose, string> = {
    standing: line('M-12 -68L-17 -42M12 -68L17 -42', fill, 6),
    singer:
      line('M17 0V-80', fill, 2.4) +
      ellipse(15, -83, 4, 5, fill) +
      line('M11 -67L22 -60L17 -76M-11 -67L-27 -84L-34 -100', fill, 6),
    guitar:
      ellipse(-3, -44, 15, 11, wood) +
      line('M8 -49L42 -68', wood, 4) +
      line('M-12 -66L-18 -50L-4 -44M11 -68L24 -56L30 -62', fill, 6),
    cello:
      ellipse(13, -28, 12, 20, wood) +
      line('M13 -46V-86', wood, 3.4) +
      line('M-12 -66L2 -40M11 -68L18 -74', fill, 6) +
      line('M-6 -38L36 -30', '#e8d2b0', 1.6),
    violin:
      ellipse(16, -74, 11, 5, wood, 'transform="rotate(-14 16 -74)"') +
      line('M24 -76L40 -82', wood, 3) +
      line('M11 -66L30 -64L36 -79M-11 -67L-4 -54L12 -66', fill, 6) +
      line('M-6 -52L32 -90', '#e8d2b0', 1.6),
    hat:
      ellipse(0, -97, 16, 3.4, fill) +
      rect(-8, -114, 16, 17, fill, 'rx="2"') +
      line('M-12 -68L-30 -86M12 -68L28 -52L40 -62', fill, 6) +
      line('M40 -72V-20', fill, 2.4),
    dancer:
      line('M-12 -68L-32 -86L-44 -104M12 -68L34 -80L50 -72', fill, 6) +
      shape('M-15 -46L-34 -22Q0 -12 34 -22L15 -46Z', fill),
    accordion:
      rect(-19, -64, 38, 25, '#b3263a', 'rx="4"') +
      line('M-8 -64V-39M0 -64V-39M8 -64V-39', '#f4dcb8', 2) +
      line('M-12 -68L-26 -52L-18 -46M12 -68L26 -52L18 -46', fill, 6),
  };
  // Extras follow the body, so instruments and arms lie in front of it.
  const figure = body + extras[pose];
  // Only parts in the fill colour turn into light; wood, strings and bellows keep theirs, so fill
  // should differ from those colours. The offset is inside the scaled group and grows with size.
  return group(
    group(figure.replaceAll(fill, light), 'transform="translate(-1.4 -1)" opacity=".7"') + figure,
    `transform="translate(${x} ${y}) scale(${size})"`,
  );
}
