// node scripts/buildForGuests.mjs Moravel: the web app as guests get it, into .cache/guests/Moravel.
import { chosenBrand } from './brand.js';
import { buildForGuests } from './tools.mjs';

buildForGuests(chosenBrand(process.argv[2]));
