/*
 * Compares the script heap after a few rounds through event, shop and cart with that after many,
 * to show whether each round leaves something behind. The walking runs inside the page, while the
 * heap is read from outside through the browser's debugging protocol. Compiled code is taken out
 * of both sizes, and the rest is compared in percent. Both readings belong to one page that is
 * never reloaded, as a reload would empty the heap between them.
 */
import type { CDPSession, Page } from '@playwright/test';
import type { DeveloperGlobals } from '../../src/app/developers/developerTools';
import type { RouteTitle } from '../../src/core/navigation/_navPages';
import type { Benchmark } from './Figure';
import { signIn, withPhone } from './phone';

const EARLY = 5;
const ROUNDS = 50;

/**
 * The parts of a heap snapshot that are read here. `nodes` is one flat array in which each node
 * takes as many numbers as there are names in `node_fields`.
 */
type HeapSnapshot = {
  snapshot: { meta: { node_fields: string[]; node_types: [string[]] } };
  nodes: number[];
};

/** A button's name, and the page that it leads to. */
type Step = [name: string, leadsTo?: RouteTitle];

const toEvent: Step = ['Revontulet – Korpit', 'MainPage'];
const onAndBack: Step[] = [
  ['Liput ja parkki', 'ProductsContainer'],
  ['Lisää ostoskoriin'],
  ['Kassalle', 'CartPage'],
  ['Poista yksi'],
  ['Takaisin', 'ProductsContainer'],
  ['Takaisin', 'MainPage'],
  ['Takaisin', 'ZefStartPage'],
];
/**
 * Every round starts at the event and ends on the start page, so rounds can follow each other
 * without a step between.
 */
const rounds = (count: number) => Array.from({ length: count }, () => [toEvent, ...onAndBack]).flat();

/** Runs in the page: what Playwright sends there for each press of its own would stay in the heap. */
async function walk(steps: Step[]) {
  // Looks again at each frame and gives up after 30 seconds, so a missing button or page stops the
  // walk with its name.
  async function until<Found>(what: string, find: () => Found | undefined | false) {
    for (const end = Date.now() + 30_000; Date.now() < end; await new Promise(requestAnimationFrame)) {
      const found = find();
      if (found) return found;
    }
    throw new Error(`"${what}" did not come.`);
  }
  // Pages that lie behind stay in the document, and their buttons must not be taken for those in
  // front.
  const inFront = '[role=button]:not([inert] *, [aria-hidden=true] *)';
  const focused = () => {
    const { appStore } = globalThis as Partial<DeveloperGlobals>;
    return appStore?.getState().routerReducer.get('route')?.title;
  };
  for (const [name, leadsTo] of steps) {
    const isMeant = (button: Element) => (button.ariaLabel ?? button.textContent).includes(name);
    (await until(name, () => [...document.querySelectorAll<HTMLElement>(inFront)].find(isMeant))).click();
    // Without this wait the next step could find a button of the same name on the page that is
    // being left, such as the second of two `Takaisin`.
    if (leadsTo) await until(leadsTo, () => focused() === leadsTo);
  }
}

async function heapSize(page: Page) {
  const client = await page.context().newCDPSession(page);
  // What the last round has begun comes to its end.
  await page.waitForTimeout(1500);
  // Garbage that merely hasn't been collected yet would otherwise count as growth.
  await client.send('HeapProfiler.collectGarbage');
  const { usedSize } = await client.send('Runtime.getHeapUsage');
  // The snapshot comes after the size has been read, so that taking it can't add to that size.
  const code = await compiledCode(client);
  return { own: (usedSize - code) / 1e6, code: code / 1e6 };
}

/** The browser compiles what runs often, so this part grows for a long while without anything being left behind. */
async function compiledCode(client: CDPSession) {
  let text = '';
  // The snapshot arrives as pieces of one JSON text, and the listener has to be there before the
  // first of them.
  client.on('HeapProfiler.addHeapSnapshotChunk', ({ chunk }) => (text += chunk));
  await client.send('HeapProfiler.takeHeapSnapshot');
  const { snapshot, nodes }: HeapSnapshot = JSON.parse(text);
  const {
    node_fields: fields,
    node_types: [types],
  } = snapshot.meta;
  let size = 0;
  // A node's type is its first number, an index into `types`. With seven fields, the third node
  // would start at 14.
  for (let at = 0; at < nodes.length; at += fields.length)
    if (types[nodes[at]!] === 'code') size += nodes[at + fields.indexOf('self_size')]!;
  return size;
}

export const heap: Benchmark = () =>
  withPhone(phone =>
    phone(async page => {
      await signIn(page);
      await page.goto('/');
      // `Selvä!` is pressed in the first round only. That round and four more make the early five.
      await page.evaluate(walk, [toEvent, ['Selvä!'] satisfies Step, ...onAndBack, ...rounds(EARLY - 1)]);
      const early = await heapSize(page);
      // 45 more rounds bring the total to 50.
      await page.evaluate(walk, rounds(ROUNDS - EARLY));
      const late = await heapSize(page);
      // Growth in percent: 20 MB that become 20.8 are 4 %, within the limit of 5.
      return [
        {
          what: `Script heap after ${ROUNDS} rounds of event, shop and cart, above that after ${EARLY}`,
          measured: (late.own / early.own - 1) * 100,
          limit: 5,
          unit: '%',
          details: [early, late]
            .map(({ own, code }) => `${own.toFixed(2)} MB (and ${code.toFixed(2)} of compiled code)`)
            .join(' to '),
        },
      ];
    }),
  );
