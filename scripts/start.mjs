// npm start: the app in the browser, with a demo world behind it.
import { needPort } from './ports.mjs';
import { bin, buildWeb, installPackages, run } from './tools.mjs';

await needPort('npm start');
installPackages();
buildWeb();
run(bin('tsx'), ['demo/main.ts']);
