// npm start: the app in the browser, with a demo world behind it.
import { needPort } from './ports.mjs';
import { bin, buildWeb, installPackages, runUntilStopped } from './tools.mjs';

await needPort('npm start');
installPackages();
buildWeb();
runUntilStopped([bin('tsx'), ['demo/main.ts']]);
