import type { Benchmark, Figure } from './Figure';
import { firstScript } from './firstScript';
import { handleCards } from './frames/handleCards';
import { scrollEvents, scrollVenues } from './frames/scrollCatalogue';
import { scrollOrders } from './frames/scrollOrders';
import { scrollRestaurant } from './frames/scrollRestaurant';
import { swipeCards } from './frames/swipeCards';
import { swipeHome } from './frames/swipeHome';
import { walkShops } from './frames/walkShops';
import { heap } from './heap';
import { presses } from './presses';
import { start } from './start';

const benchmarks: Record<string, Benchmark> = {
  script: firstScript,
  start,
  presses,
  home: swipeHome,
  venues: scrollVenues,
  events: scrollEvents,
  shops: walkShops,
  restaurant: scrollRestaurant,
  orders: scrollOrders,
  players: swipeCards,
  coupons: handleCards,
  heap,
};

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
  const widths = rows[0]!.map((_, column) => Math.max(...rows.map(row => row[column]!.length)));
  const rule = widths.map(width => '-'.repeat(width));
  console.log();
  for (const row of rows.toSpliced(1, 0, rule))
    console.log(`| ${row.map((cell, column) => cell.padEnd(widths[column]!)).join(' | ')} |`);
}

/** One after the other: each needs the machine for itself. One that breaks doesn't cost the others their rows. */
async function main(names: string[]) {
  if (names.some(name => !Object.hasOwn(benchmarks, name))) {
    console.error(`The benchmarks are: ${Object.keys(benchmarks).join(', ')}.`);
    process.exit(1);
  }
  const figures: Figure[] = [];
  for (const name of names) {
    const began = Date.now();
    process.stdout.write(`▸ ${name} `);
    try {
      figures.push(...(await benchmarks[name]!()));
    } catch (error) {
      console.error(error);
      figures.push({ what: name, measured: NaN, limit: 0, unit: '', details: 'did not come to its end' });
    }
    console.log(`(${Math.round((Date.now() - began) / 1000)} s)`);
  }
  printTable(figures);
  process.exitCode = figures.some(isMissed) ? 1 : 0;
}

const asked = process.argv.slice(2);
void main(asked.length ? asked : Object.keys(benchmarks));
