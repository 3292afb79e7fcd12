// npm run dev: like npm start, but every change of the sources shows at once.
import { chosenBrand } from './brand.js';
import { findFreePort, needPort } from './ports.mjs';
import { bin, installPackages, quietExpo, runUntilStopped } from './tools.mjs';

const BRAND = chosenBrand();
await needPort('npm run dev');
installPackages();
const bundlerPort = String(await findFreePort());
// The demo server reads some of the app's files too, but the page shows their changes by itself.
const unwatched = ['brands', 'src', 'texts'].flatMap(folder => ['--exclude', `${folder}/**`]);
runUntilStopped(
  [bin('tsx'), ['watch', ...unwatched, 'demo/main.ts'], { BUNDLER: `http://localhost:${bundlerPort}` }],
  // The tool watches the sources only when it takes this for a person's machine.
  [bin('expo'), ['start', '--port', bundlerPort], { ...quietExpo, CI: '', BRAND, EXPO_PUBLIC_GALLERY: '1' }],
);
