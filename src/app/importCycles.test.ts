/*
 * Reads the sources of five folders and fails when files import each other in a circle.
 * `importsOf` turns the import lines of a file into paths that exist in `sources`, and `cyclesOf`
 * follows them depth first. It runs once with the endings of phones and once with those of
 * browsers, as the same import can lead to different files there.
 */
import fs from 'node:fs';
import path from 'node:path';

const root = path.join(__dirname, '../..');

const sources = new Map(
  ['src', 'brands', 'texts', 'demo', 'e2e']
    .flatMap(folder =>
      fs
        .readdirSync(path.join(root, folder), { recursive: true, encoding: 'utf8' })
        .map(name => path.join(folder, name)),
    )
    .filter(file => /\.tsx?$/.test(file))
    .map(file => [file, fs.readFileSync(path.join(root, file), 'utf8')]),
);

/** What runs when a file loads. Types are gone by then, and `import()` comes later. */
const IMPORT = /^(?:import|export) (?!type )(?:[^;']*? from )?'([^']+)';/gm;

function importsOf(file: string, text: string, endings: string[]) {
  return [...text.matchAll(IMPORT)].flatMap(([, name = '']) => {
    const stem = name.startsWith('.')
      ? path.join(path.dirname(file), name)
      : name.replace(/^@\//, 'src/').replace(/^@(?=brands\/|texts\/)/, '');
    // The first ending that exists wins, so the order of `endings` matters. A package resolves to
    // nothing, and `flatMap` drops the empty list.
    return endings.map(ending => path.normalize(stem + ending)).find(found => sources.has(found)) ?? [];
  });
}

function cyclesOf(files: Map<string, string>, endings: string[]) {
  const cycles: string[] = [];
  const seen = new Set<string>();
  function follow(file: string, way: string[]) {
    // Has to come before the `seen` check: a file on the way is already seen, so the other order
    // would report no cycle. With the way a, b, c and b as the next file, this gives "b → c → b".
    if (way.includes(file)) cycles.push([...way.slice(way.indexOf(file)), file].join(' → '));
    if (seen.has(file)) return;
    seen.add(file);
    for (const next of importsOf(file, files.get(file) ?? '', endings)) follow(next, [...way, file]);
  }
  for (const file of files.keys()) follow(file, []);
  return cycles;
}

const phone = ['.ts', '.tsx', '/index.ts'];

it.each([
  ['on phones', phone],
  ['in browsers', ['.web.ts', '.web.tsx', ...phone]],
])('no file comes to import itself %s', (_, endings) => {
  expect(cyclesOf(sources, endings)).toEqual([]);
});

it('would notice it', () => {
  // A copy, so `sources` stays as read. Imports are still looked up in `sources`, so the replaced
  // file must exist there.
  const withCycle = new Map(sources).set(path.normalize('texts/fi.ts'), "import '@/core/texts/texts';");
  expect(cyclesOf(withCycle, phone)).toContainEqual(expect.stringContaining('fi.ts'));
});
