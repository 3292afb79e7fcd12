/*
 * Supplies the pieces of SVG text that the scenery is joined from. Asking a Canvas for a paint,
 * filter or clip stores its definition and returns a url(#…) reference, which the plain drawing
 * functions put into their markup. When the content is complete, svg wraps it and writes out the
 * stored definitions, so it has to be called last.
 */
import fs from 'node:fs';
import path from 'node:path';
import { seededRandom, type Random } from '../random';

/**
 * The scenery writes 900 and 600 out in its own coordinates, so a new size here would not rescale
 * it.
 */
export const WIDTH = 900;
export const HEIGHT = 600;

/** One picture in the making: hands out gradients, filters and chance, and gathers their definitions. */
export class Canvas {
  /**
   * One stream for the whole picture; between, pick and ripple all advance it.
   */
  readonly random: Random;
  private readonly definitions: string[] = [];

  constructor(
    seed: number,
    readonly width = WIDTH,
    readonly height = HEIGHT,
  ) {
    this.random = seededRandom(seed);
  }

  between(low: number, high: number): number {
    return low + this.random() * (high - low);
  }

  /**
   * The list must not be empty: there would be nothing to return, and the ! keeps the compiler
   * quiet about it.
   */
  pick<Item>(items: readonly Item[]): Item {
    return items[Math.floor(this.random() * items.length)]!;
  }

  many(count: number, draw: (index: number) => string): string {
    return Array.from({ length: count }, (_, index) => draw(index)).join('');
  }

  /** A paint running down (or in any direction) through colours: "#fff", or "#fff 30% .5" with place and opacity. */
  gradient(stops: string[], [x1, y1, x2, y2] = [0, 0, 0, 1]): string {
    return this.define(
      id =>
        `<linearGradient id="${id}" x1="${x1}" y1="${y1}" x2="${x2}" y2="${y2}">${colours(stops)}</linearGradient>`,
    );
  }

  /** A paint running out from a point. */
  radial(stops: string[], [cx, cy, r] = [0.5, 0.5, 0.5]): string {
    return this.define(
      id => `<radialGradient id="${id}" cx="${cx}" cy="${cy}" r="${r}">${colours(stops)}</radialGradient>`,
    );
  }

  /**
   * A string can give two amounts, across and down, as in "8 2".
   */
  blur(amount: number | string): string {
    return this.filter(`<feGaussianBlur stdDeviation="${amount}"/>`);
  }

  /** Bends what it is put on, like moving water. */
  ripple(strength: number, grain = '0.008 0.11'): string {
    return this.filter(
      `<feTurbulence type="fractalNoise" baseFrequency="${grain}" numOctaves="2" seed="${Math.floor(this.between(1, 99))}"/>` +
        `<feDisplacementMap in="SourceGraphic" scale="${strength}" xChannelSelector="R" yChannelSelector="G"/>`,
    );
  }

  /**
   * The area reaches half the box's size beyond each side, leaving room for a blur to fade out.
   */
  filter(primitives: string): string {
    return this.define(
      id => `<filter id="${id}" x="-50%" y="-50%" width="200%" height="200%">${primitives}</filter>`,
    );
  }

  clip(shapes: string): string {
    return this.define(id => `<clipPath id="${id}">${shapes}</clipPath>`);
  }

  svg(content: string): string {
    return (
      `<svg xmlns="http://www.w3.org/2000/svg" width="${this.width}" height="${this.height}" ` +
      `viewBox="0 0 ${this.width} ${this.height}"><defs>${this.definitions.join('')}</defs>${content}</svg>`
    );
  }

  /**
   * The id is the count so far: d0, d1 and so on, unique within one picture only. The callback
   * must not call define itself, or both would take the same id. Equal paints are stored again
   * each time, so keep the reference to reuse one.
   */
  private define(definition: (id: string) => string): string {
    const id = `d${this.definitions.length}`;
    this.definitions.push(definition(id));
    return `url(#${id})`;
  }
}

function colours(stops: string[]): string {
  return stops
    .map((stop, index) => {
      // A missing place is spread evenly by index: three stops give 0%, 50% and 100%. The Math.max
      // keeps a single stop at 0% instead of dividing by zero. Opacity can only follow a place.
      const [colour, place = `${(100 * index) / Math.max(1, stops.length - 1)}%`, opacity = '1'] =
        stop.split(' ');
      return `<stop offset="${place}" stop-color="${colour}" stop-opacity="${opacity}"/>`;
    })
    .join('');
}

/**
 * Extra attributes go in as written and must not repeat one already set here, which would break
 * the XML.
 */
export function rect(x: number, y: number, width: number, height: number, fill: string, more = ''): string {
  return `<rect x="${x}" y="${y}" width="${width}" height="${height}" fill="${fill}" ${more}/>`;
}

export function ellipse(cx: number, cy: number, rx: number, ry: number, fill: string, more = ''): string {
  return `<ellipse cx="${cx}" cy="${cy}" rx="${rx}" ry="${ry}" fill="${fill}" ${more}/>`;
}

export function shape(d: string, fill: string, more = ''): string {
  return `<path d="${d}" fill="${fill}" ${more}/>`;
}

export function line(d: string, stroke: string, width: number, more = ''): string {
  return `<path d="${d}" fill="none" stroke="${stroke}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" ${more}/>`;
}

export function group(content: string, more = ''): string {
  return `<g ${more}>${content}</g>`;
}

export const LIGHT = 'style="mix-blend-mode:screen"';

/** A thing from the folder `props`, standing on the point (x, y). */
export function prop(name: string, x: number, y: number, size: number, more = ''): string {
  // Read anew on each call and embedded whole, so the SVG needs no other file, but a prop used
  // twice is stored twice. A missing file throws.
  const picture = fs.readFileSync(path.join(__dirname, 'props', `${name}.webp`)).toString('base64');
  return (
    `<image href="data:image/webp;base64,${picture}" x="${x - size / 2}" y="${y - size}" ` +
    `width="${size}" height="${size}" ${more}/>`
  );
}
