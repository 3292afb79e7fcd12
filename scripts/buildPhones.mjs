// node scripts/buildPhones.mjs: the phones' bundles that tests run. With "developers": those that tests can steer.
import { buildPhones, buildPhonesForDevelopers } from './tools.mjs';

if (process.argv[2] === 'developers') buildPhonesForDevelopers();
else buildPhones();
