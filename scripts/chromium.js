// Which browser the tests drive. Shared by the project's commands and the browser tests' settings.
const { existsSync } = require('node:fs');
const path = require('node:path');

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];
const macApps = [
  '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
  '/Applications/Chromium.app/Contents/MacOS/Chromium',
];

/** The one that `CHROMIUM` names, else the machine's own. Where there is none, Playwright looks for its own. */
exports.findChromium = () => {
  if (process.env.CHROMIUM) return process.env.CHROMIUM;
  const folders = (process.env.PATH ?? '').split(path.delimiter);
  const places = names.flatMap(name => folders.map(folder => path.join(folder, name)));
  return [...places, ...macApps].find(place => existsSync(place));
};
