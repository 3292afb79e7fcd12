/**
 * Draws the pictures of the demo world anew: `npx tsx demo/world/draw/draw.ts`, or only those whose names
 * contain one of the words given after it. Needs Chromium.
 */
import { chromium } from '@playwright/test';
import fs from 'node:fs';
import path from 'node:path';
import { findChromium } from '../../../scripts/chromium';
import { PICTURES } from './pictures';

const ROOT = path.join(__dirname, '../../..');

/** The letters of the signs are the app's own. */
function fonts(): string {
  return Object.entries({ Sign: 'RobotoCondensed-Bold', Logo: 'HankenGrotesk-Regular' })
    .map(([family, file]) => {
      const font = fs.readFileSync(path.join(ROOT, 'assets/fonts', `${file}.ttf`)).toString('base64');
      return `@font-face{font-family:${family};font-weight:100 900;src:url(data:font/ttf;base64,${font})}`;
    })
    .join('');
}

async function main(words: string[]): Promise<void> {
  const browser = await chromium.launch({ executablePath: findChromium() });
  for (const [name, draw] of Object.entries(PICTURES)) {
    if (words.length > 0 && !words.some(word => name.includes(word))) continue;
    const { svg, width, height } = draw();
    const page = await browser.newPage({ viewport: { width, height } });
    await page.setContent(`<style>${fonts()}*{margin:0}svg{display:block}</style>${svg}`);
    await page.evaluate(() => document.fonts.ready);
    const file = path.join(ROOT, name);
    fs.mkdirSync(path.dirname(file), { recursive: true });
    await page.screenshot(
      name.endsWith('.png')
        ? { path: file, omitBackground: true }
        : { path: file, type: 'jpeg', quality: 78 },
    );
    await page.close();
    console.log(name, `${Math.round(fs.statSync(file).size / 1024)} kB`);
  }
  await browser.close();
}

void main(process.argv.slice(2));
