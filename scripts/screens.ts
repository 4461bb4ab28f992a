import { join } from 'node:path';
import { provideBrowser } from './browser.ts';
import { providePhoneBundles } from './phone-bundles.ts';
import { ended, startNode } from './processes.ts';
import { cache } from './settings.ts';
import { PHONE_FLAGS } from './test-runners.ts';
import { UserError } from './user-error.ts';

const [platform = '', ...words] = process.argv.slice(2);
if (!['android', 'ios'].includes(platform)) {
  throw new UserError(
    `Which phone? npm run screens -- android, or npm run screens -- ios. With "dark", the theme is dark; with
"low", the phone is old and small; other words choose steps by their titles, such as "composer".`,
  );
}
const folder = join(cache, 'screens', platform);
const bundles = await providePhoneBundles(false);
process.exitCode = await ended(
  startNode([...PHONE_FLAGS, 'phones/draw-screens.ts', platform, ...words], {
    env: {
      KORVANE_BROWSER: await provideBrowser(),
      PHONE_BUNDLES: bundles,
      PICTURES_FOLDER: folder,
    },
  }),
);
console.log(`The pictures are in ${folder}`);
