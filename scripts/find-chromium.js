const { existsSync } = require('node:fs');
const { delimiter, join } = require('node:path');

// The headless shell comes first: it opens a page at a third of the cost of the full browser.
const NAMES = [
  'chromium-headless-shell',
  'chromium',
  'chromium-browser',
  'google-chrome',
  'google-chrome-stable',
];

/** The browser for the journeys: CHROMIUM_PATH, else one on PATH, else Playwright's own copy. */
function findChromium() {
  if (process.env.CHROMIUM_PATH) return process.env.CHROMIUM_PATH;
  const folders = (process.env.PATH ?? '').split(delimiter);
  const onPath = NAMES.flatMap((name) => folders.map((folder) => join(folder, name)));
  return [...onPath, require('@playwright/test').chromium.executablePath()].find(existsSync);
}

module.exports = { findChromium };
