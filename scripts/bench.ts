import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { chromium } from '@playwright/test';
import type { Measurement } from '../bench/measurement.ts';
import { provideBrowser } from './browser.ts';
import { root } from './settings.ts';
import { UserError } from './user-error.ts';

const folder = join(root, 'bench');
const wanted = process.argv.slice(2);
const files = readdirSync(folder).filter(
  (name) =>
    name.endsWith('.bench.ts') &&
    (wanted.length === 0 || wanted.some((part) => name.startsWith(part))),
);
if (files.length === 0) throw new UserError(`No measurement is called ${wanted.join(' or ')}.`);

const browser = await chromium.launch({ executablePath: await provideBrowser() });
for (const file of files) {
  const { default: measurement }: { default: Measurement } = await import(join(folder, file));
  console.log(`${measurement.title} …`);
  for (const line of await measurement.run(browser)) console.log(`  ${line}`);
}
await browser.close();
