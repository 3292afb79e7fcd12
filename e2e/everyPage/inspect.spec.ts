/*
 * Tries the inspector itself: each round opens a sound page, damages it with scripts and expects a
 * matching fault for every damage. The damages are strings of code, since they run in the browser,
 * and those of a round are joined into one script. A single inspector serves all rounds, and its
 * lists are emptied by each call.
 */
import { expect, openPage, signIn, test } from '../support';
import { inspector } from './inspect';

test.use({ viewport: { width: 360, height: 640 } });

const add = (html: string) => `page.insertAdjacentHTML('afterbegin', ${JSON.stringify(html)})`;
const say = (words: string, style = '') => add(`<div style="background: #fff; ${style}">${words}</div>`);
/**
 * An expression, not an element: it is looked up anew wherever it is inserted, and `at(-1)` takes
 * the last such button in the document.
 */
const BACK = `[...document.querySelectorAll('[aria-label=Takaisin]')].at(-1)`;

/** What is done to a sound page, and what has to be found. Those of one round don't get in each other's way. */
const rounds: [damage: string, found: string][][] = [
  [
    [`setTimeout(() => { throw new Error('rikki') })`, 'throws: rikki'],
    [`console.error('kiinni')`, 'throws: kiinni'],
    ...[
      'Hei undefined',
      'null €',
      'NaN min',
      'Invalid Date',
      'pageTitle_CartPage',
      'givefeedback',
      'Your order',
    ].map((words): [string, string] => [say(words), `says: ${words}`]),
    [add('<input aria-label="Nimi" value="undefined" style="height: 30px">'), 'says: undefined'],
    [say('Leveä', 'width: 500px'), 'is too wide: Leveä'],
    [say('Liukuu<div style="width: 500px; height: 1px"></div>', 'overflow: auto'), 'is too wide: Liukuu'],
    [say('Haalea', 'color: #ccc'), 'color-contrast: #cccccc on #ffffff'],
    [add('<button style="height: 30px"></button>'), 'button-name'],
    [`${BACK}.style.visibility = 'hidden'`, 'has no way out'],
  ],
  [
    [`[...page.children].forEach(child => (child.style.opacity = 0))`, 'is empty'],
    [`${BACK}.replaceWith(${BACK}.cloneNode(true))`, 'has no way out'],
  ],
];

test('each fault that is put into a page is found', async ({ page, control, seenTexts }) => {
  // The damage doesn't pass, so `lastingFaults` uses up its patience in each round. Half a second
  // keeps that short.
  const inspect = inspector(page, seenTexts, { patience: 500 });
  await signIn(control);
  for (const round of rounds) {
    await openPage(page, 'DiscountAccountPage');
    // The braces keep `page` local to the script. The code that `add` makes relies on that name.
    await page.evaluate(`{
      const page = [...document.querySelectorAll('[data-testid=page]')].at(-1);
      ${round.map(([damage]) => damage).join(';')}
    }`);
    const faults = await inspect();
    for (const [, found] of round) expect.soft(faults).toContainEqual(expect.stringContaining(found));
    // Drops the damaged document, so that the next round starts from a fresh one.
    await page.goto('about:blank');
  }
});
