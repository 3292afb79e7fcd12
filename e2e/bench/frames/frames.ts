import type { Page } from '@playwright/test';
import { median, type Benchmark } from '../Figure';
import { slowDown, withPhone } from '../phone';

const ROUNDS = 5;
/** Three frames of a screen with 60 in a second are a little more than 50 ms. */
const LONG = 50.5;

/** Watches the frames while the guest is doing something. */
type Measure = (doing: string, act: () => Promise<unknown>) => Promise<void>;

async function frameTimes(page: Page, act: () => Promise<unknown>) {
  const watch = await page.evaluateHandle(() => {
    const watched = { starts: [] as number[], ended: false };
    requestAnimationFrame(function next(now) {
      watched.starts.push(now);
      if (!watched.ended) requestAnimationFrame(next);
    });
    return watched;
  });
  await act();
  const { starts } = await watch.evaluate(watched => Object.assign(watched, { ended: true }));
  return starts.slice(1).map((start, index) => start - starts[index]!);
}

/**
 * A row for each thing that a round measures. While it measures, a round acts by place: Playwright's searches would
 * take frames of their own. `SLOWED=4` shows how a slower phone does.
 */
export const framesOf =
  (round: (page: Page, measure: Measure) => Promise<void>): Benchmark =>
  async () => {
    const seen = new Map<string, number[][]>();
    await withPhone(async phone => {
      for (let count = 0; count < ROUNDS; count++) {
        await phone(page =>
          round(page, async (doing, act) => {
            if (process.env.SLOWED) await slowDown(page, Number(process.env.SLOWED));
            seen.set(doing, [...(seen.get(doing) ?? []), await frameTimes(page, act)]);
          }),
        );
      }
    });
    return [...seen].map(([doing, rounds]) => {
      const long = rounds.map(times => times.filter(time => time > LONG).length);
      const longest = rounds.map(times => Math.round(Math.max(...times)));
      return {
        what: `Frames over 50 ms: ${doing}`,
        measured: median(long),
        limit: 0,
        unit: '',
        details: `median of ${long.join(' ')}; longest ${longest.join(' ')} ms`,
      };
    });
  };

/** Scrolls from the lower half of the screen. The speed is in pixels a second: 8000 is a brisk flick. */
export async function flick(page: Page, move: { xDistance?: number; yDistance?: number; speed: number }) {
  const client = await page.context().newCDPSession(page);
  await client.send('Input.synthesizeScrollGesture', { x: 195, y: 600, gestureSourceType: 'mouse', ...move });
  await client.detach();
}

/** Turns a pager by so many pages at a time. */
export async function swipe(page: Page, ...turns: (1 | -1)[]) {
  for (const turn of turns) {
    await flick(page, { xDistance: -390 * turn, speed: 5000 });
    await page.waitForTimeout(400);
  }
}
