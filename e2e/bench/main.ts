/*
 * Runs the benchmarks named on the command line, or all of them, and prints one table of their
 * figures. Those that need the machine to themselves go first, one by one; the others then share a
 * queue that one or two workers empty. Figures are collected by name, so the table keeps the order
 * that was asked for whichever ends first. The exit code is 1 when a figure misses its limit or a
 * name is unknown.
 */
import { availableParallelism } from 'node:os';
import type { Benchmark, Figure } from './Figure';
import { firstScript } from './firstScript';
import { handleCards } from './frames/handleCards';
import { scrollEvents, scrollVenues } from './frames/scrollCatalogue';
import { scrollOrders } from './frames/scrollOrders';
import { scrollOwnLists } from './frames/scrollOwnLists';
import { scrollRestaurant } from './frames/scrollRestaurant';
import { swipeCards } from './frames/swipeCards';
import { swipeHome } from './frames/swipeHome';
import { walkShops } from './frames/walkShops';
import { heap } from './heap';
import { presses } from './presses';
import { start } from './start';

/** These need the machine for themselves: the processor is slowed, or the frames have little time to spare. */
const alone: Record<string, Benchmark> = { script: firstScript, start, presses, venues: scrollVenues };

/** These mostly wait for the next frame: a large machine takes two at a time. */
const sideBySide: Record<string, Benchmark> = {
  shops: walkShops,
  lists: scrollOwnLists,
  coupons: handleCards,
  players: swipeCards,
  orders: scrollOrders,
  events: scrollEvents,
  restaurant: scrollRestaurant,
  home: swipeHome,
  heap,
};

const benchmarks = { ...alone, ...sideBySide };

/**
 * Written as a negation so that NaN, the figure of a benchmark that broke, counts as missed: `NaN
 * <= 0` is false, as `NaN > 0` would be.
 */
const isMissed = ({ measured, limit }: Figure) => !(measured <= limit);

function printTable(figures: Figure[]) {
  const rows = [
    ['', 'What', 'Measured', 'At most', 'Details'],
    ...figures.map(figure => [
      isMissed(figure) ? '✖' : '✔',
      figure.what,
      `${Number(figure.measured.toFixed(figure.measured < 10 ? 2 : 1))} ${figure.unit}`,
      `${figure.limit} ${figure.unit}`,
      figure.details,
    ]),
  ];
  // Each column is as wide as its longest cell, the heading included.
  const widths = rows[0]!.map((_, column) => Math.max(...rows.map(row => row[column]!.length)));
  const rule = widths.map(width => '-'.repeat(width));
  console.log();
  // `toSpliced` returns a copy, with the rule under the heading.
  for (const row of rows.toSpliced(1, 0, rule))
    console.log(`| ${row.map((cell, column) => cell.padEnd(widths[column]!)).join(' | ')} |`);
}

/** One that breaks doesn't cost the others their rows. */
async function figuresOf(name: string): Promise<Figure[]> {
  const began = Date.now();
  try {
    return await benchmarks[name]!();
  } catch (error) {
    console.error(error);
    return [{ what: name, measured: NaN, limit: 0, unit: '', details: 'did not come to its end' }];
  } finally {
    console.log(`▸ ${name} (${Math.round((Date.now() - began) / 1000)} s)`);
  }
}

async function main(names: string[]) {
  // One unknown name stops everything before any benchmark has begun.
  if (names.some(name => !Object.hasOwn(benchmarks, name))) {
    console.error(`The benchmarks are: ${Object.keys(benchmarks).join(', ')}.`);
    process.exit(1);
  }
  const found = new Map<string, Figure[]>();
  const workOff = async (queue: string[]) => {
    // `shift` takes the name off before anything is awaited, so two workers on one queue never get
    // the same entry. An empty queue gives undefined, which ends the loop.
    for (let name; (name = queue.shift());) found.set(name, await figuresOf(name));
  };
  await workOff(names.filter(name => name in alone));
  const rest = names.filter(name => name in sideBySide);
  // Both workers get the same array. With fewer than eight processors the second entry is just
  // `false`, which `Promise.all` lets through.
  await Promise.all([workOff(rest), availableParallelism() >= 8 && workOff(rest)]);

  // A name given twice runs twice, and both places in the table show the figures of the run that
  // ended last.
  const figures = names.flatMap(name => found.get(name)!);
  printTable(figures);
  // Setting the code instead of exiting lets the output be written to its end.
  process.exitCode = figures.some(isMissed) ? 1 : 0;
}

const asked = process.argv.slice(2);
void main(asked.length ? asked : Object.keys(benchmarks));
