import { execFileSync } from 'node:child_process';
import { globSync, readFileSync, statSync } from 'node:fs';
import { dirname, join, relative } from 'node:path';
import { pathToFileURL } from 'node:url';
import { chromium } from '@playwright/test';
import { provideBrowser } from './browser.ts';
import { root } from './settings.ts';

/** One entry of a `pictures.json`, with paths from its folder. */
interface Picture {
  drawing: string;
  picture: string;
  /** The theme for the `prefers-color-scheme` rules of the drawing. */
  scheme?: 'light' | 'dark';
}

const PALETTE = ['--speed=1', '--strip', '--force'];

// Renders the vector drawings as PNG files. Needs `pngquant` and `zopflipng`, which most systems offer
// as packages: they reduce each file to a third without a visible difference.
const browser = await chromium.launch({ executablePath: await provideBrowser() });
const page = await browser.newPage();

for (const list of globSync('{apps,ui-kit}/*/pictures/**/pictures.json', { cwd: root })) {
  const folder = join(root, dirname(list));
  const pictures: Picture[] = JSON.parse(readFileSync(join(root, list), 'utf8'));
  for (const { drawing, picture, scheme } of pictures) {
    const path = join(folder, picture);
    await page.emulateMedia({ colorScheme: scheme ?? null });
    await page.goto(pathToFileURL(join(folder, drawing)).href);
    await page.locator('svg').screenshot({ omitBackground: true, path });
    execFileSync('pngquant', [...PALETTE, '--output', path, path]);
    execFileSync('zopflipng', ['-y', '--filters=0pme', path, path]);
    console.log(`${relative(root, path)}  ${statSync(path).size} bytes`);
  }
}

await browser.close();
