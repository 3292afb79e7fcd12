import { readFileSync } from 'node:fs';
import path from 'node:path';
import { gzipSync } from 'node:zlib';
import type { Benchmark } from './Figure';
import { appFolder } from './phone';

/** All scripts that the page names: the app can't start before the last of them is there. */
export const firstScript: Benchmark = async () => {
  const page = readFileSync(path.join(appFolder, 'index.html'), 'utf8');
  const scripts = [...page.matchAll(/<script src="([^"]+)"/g)].map(([, file]) => ({
    name: path.basename(file!).replace(/-\w+\.js$/, ''),
    size: gzipSync(readFileSync(path.join(appFolder, file!))).length / 1000,
  }));
  return [
    {
      what: 'First scripts together, gzipped',
      measured: scripts.map(({ size }) => size).reduce((sum, size) => sum + size),
      limit: 340,
      unit: 'kB',
      details: scripts.map(({ name, size }) => `${name} ${size.toFixed(1)}`).join(', '),
    },
  ];
};
