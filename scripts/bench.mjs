// npm run bench: how fast the app is, in one table. npm run bench -- shops heap: only those benchmarks.
import { bin, buildFloor, buildWeb, forgetSettings, installPackages, needChromium, run } from './tools.mjs';

forgetSettings();
installPackages();
const chromium = needChromium();
if (!process.env.WEB_ROOT) buildWeb();
if (!process.env.FLOOR_ROOT) buildFloor();
run(bin('tsx'), ['e2e/bench/main.ts', ...process.argv.slice(2)], { env: { CHROMIUM: chromium } });
