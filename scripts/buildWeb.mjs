// The web app for developers and browser tests, into dist/.
import { buildWeb } from './tools.mjs';

buildWeb();
