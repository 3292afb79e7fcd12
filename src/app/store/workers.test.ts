import fs from 'node:fs';
import path from 'node:path';
import type { Watcher } from '@/core/state/workers/watch';
import { workerGroups } from './workers';

const root = path.join(__dirname, '../..');

it('runs every group of watchers that there is', () => {
  const running = new Set(workerGroups.flat());
  const idle = fs
    .readdirSync(root, { recursive: true, encoding: 'utf8' })
    .filter(name => /(?<!\.test)\.ts$/.test(name))
    .flatMap(name => {
      const file = path.join(root, name);
      const groups = [...fs.readFileSync(file, 'utf8').matchAll(/^export const (\w+): Watcher\[\] =/gm)];
      return groups
        .filter(([, group = '']) => !require(file)[group].every((watch: Watcher) => running.has(watch)))
        .map(([, group]) => group);
    });
  expect(idle).toEqual([]);
});
