/**
 * Keeps native packages out of a platform's build: those that `packagesBesides` returns get `null`
 * for that platform.
 */
const { linkedOn, packagesBesides, platforms } = require('./plugins/services');

const dependencies = {};
for (const platform of platforms) {
  for (const name of packagesBesides(linkedOn(platform, __dirname))) {
    dependencies[name] ??= { platforms: {} };
    dependencies[name].platforms[platform] = null;
  }
}

module.exports = { dependencies };
