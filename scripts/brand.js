// Shared by the bundler's settings and the project's commands.
const { readdirSync } = require('node:fs');
const path = require('node:path');

/** The brand that `BRAND` names. One that has no record ends the build. */
exports.chosenBrand = (brand = process.env.BRAND || 'Zef') => {
  const files = readdirSync(path.join(__dirname, '../brands/build/records'));
  const brands = files.filter(file => file.endsWith('.ts')).map(file => path.basename(file, '.ts'));
  if (brands.includes(brand)) return brand;
  console.error(`\n✖ There is no brand "${brand}": BRAND is one of ${brands.sort().join(', ')}.`);
  process.exit(1);
};
