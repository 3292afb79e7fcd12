/*
 * Measures how smoothly a page draws. watchFrames starts a loop inside the page and gives a
 * function that ends it and sums it up, so the movement to be measured belongs between the two
 * calls. runRounds repeats a round against one demo server and prints all results as a table.
 */
import { chromium, type Page } from '@playwright/test';
import { startDemoServer } from '../../demo/server';

const ROUNDS = 5;

/** Watches the frames from now on. The function that it gives tells how they were. */
export async function watchFrames(page: Page) {
  const client = await page.context().newCDPSession(page);
  // The first command-line argument slows the processor down by that factor; 1 leaves it as it is.
  await client.send('Emulation.setCPUThrottlingRate', { rate: Number(process.argv[2] ?? 1) });
  const watch = await page.evaluateHandle(() => {
    const watched = {
      times: [] as number[],
      withoutRow: 0,
      last: performance.now(),
      ended: false,
      next(now: number) {
        if (watched.ended) return;
        watched.times.push(now - watched.last);
        watched.last = now;
        // A frame counts as empty when the element in the middle of the screen is in no button,
        // group or heading.
        const seen = document.elementFromPoint(innerWidth / 2, innerHeight / 2);
        if (!seen?.closest('[role=button], [role=group], [role=heading]')) watched.withoutRow++;
        requestAnimationFrame(watched.next);
      },
    };
    requestAnimationFrame(watched.next);
    return watched;
  });

  return async () => {
    const { times, withoutRow } = await watch.evaluate(watched => {
      watched.ended = true;
      return { times: watched.times, withoutRow: watched.withoutRow };
    });
    // The limit is 50.5 so that three frames at 60 Hz, about 50 ms, don't count as too long.
    return {
      frames: times.length,
      'longest (ms)': Math.round(Math.max(...times)),
      'over 50 ms': times.filter(time => time > 50.5).length,
      // In the middle of the screen.
      'without a row': withoutRow,
    };
  };
}

/** Prints the figures of several rounds, each in a browser of its own at a phone's size. */
export async function runRounds(round: (page: Page) => Promise<object | object[]>) {
  const server = await startDemoServer({ webRoot: process.env.WEB_ROOT });
  const rounds = [];
  while (rounds.length < ROUNDS) {
    const browser = await chromium.launch({ executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium' });
    const viewport = { width: 390, height: 844 };
    rounds.push(await round(await browser.newPage({ viewport, locale: 'fi-FI', baseURL: server.url })));
    await browser.close();
  }
  console.table(rounds.flat());
  await server.close();
}
