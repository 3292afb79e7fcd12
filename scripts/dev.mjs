// npm run dev: like npm start, but every change of the sources shows at once.
import { spawn } from 'node:child_process';
import { chosenBrand } from './brand.js';
import { findFreePort, needPort } from './ports.mjs';
import { bin, installPackages, quietExpo } from './tools.mjs';

const BRAND = chosenBrand();
await needPort('npm run dev');
installPackages();
const bundlerPort = String(await findFreePort());
const start = (command, args, env) =>
  spawn(command, args, { stdio: 'inherit', env: { ...process.env, ...env } });
// The demo server reads some of the app's files too, but the page shows their changes by itself.
const unwatched = ['brands', 'src', 'texts'].flatMap(folder => ['--exclude', `${folder}/**`]);
const tasks = [
  start(bin('tsx'), ['watch', ...unwatched, 'demo/main.ts'], { BUNDLER: `http://localhost:${bundlerPort}` }),
  // The tool watches the sources only when it takes this for a person's machine.
  start(bin('expo'), ['start', '--port', bundlerPort], {
    ...quietExpo,
    CI: '',
    BRAND,
    EXPO_PUBLIC_GALLERY: '1',
  }),
];
const stop = () => tasks.forEach(task => task.kill());
for (const task of tasks) task.on('exit', stop);
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, stop);
