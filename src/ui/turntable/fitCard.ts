import type { Size } from '@/platform/windowSize/contract';

/** Height to width. */
const RATIO = 1.4;
const MARGINS = { width: 60, height: 80 };
const CLEARANCE = 20;

/** The card's size in an area. One whose proportions are nearly right stays as the margins leave it. */
export function calculateImageResizing(area: Size): Size {
  const width = area.width - MARGINS.width;
  const height = area.height - MARGINS.height;
  if (width > 0 && Math.round((10 * height) / width) === 10 * RATIO) return { width, height };

  const steps = Math.max(1, Math.ceil(width - (area.height - CLEARANCE) / RATIO));
  const fitted = Math.max(0, width - steps);
  return { width: fitted, height: fitted * RATIO };
}

/** The card in the middle of its area. */
export function getFlipCardLayoutStyle(area: Size) {
  const { width, height } = calculateImageResizing(area);
  return { width, height, left: (area.width - width) / 2, top: (area.height - height) / 2 };
}
