// npm start: the app in the browser, with a demo world behind it.
import { bin, buildWeb, installPackages, run } from './tools.mjs';

installPackages();
buildWeb();
run(bin('tsx'), ['demo/main.ts']);
