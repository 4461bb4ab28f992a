import { mkdirSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { pathToFileURL } from 'node:url';
import { chromium } from '@playwright/test';
import { startSandbox } from '../apps/sandbox/src/server.ts';
import { findBundle } from './bundles.ts';
import type { Platform } from './device/host.ts';
import { createStorage, type Phone, startPhone } from './phone/index.ts';
import { LOW_SCREENS, USUAL_SCREENS } from './phone/screens.ts';
import { createPictures } from './pictures/index.ts';
import { STEPS } from './walk/index.ts';
import { signIn } from './walk/sign-in.ts';

/** After this time, a screen has opened and has its data. */
const CALM_MS = 700;

const ACTIONS = [
  'press',
  'pressText',
  'pressWhileTyping',
  'type',
  'write',
  'touch',
  'swipeBack',
] as const;

const { KORVANE_BROWSER, PICTURES_FOLDER = '' } = process.env;
const DRAWING = join(PICTURES_FOLDER, 'drawing.html');
const [platform, ...words] = process.argv.slice(2) as [Platform, ...string[]];
const theme = words.includes('dark') ? 'dark' : 'light';
const screen = (words.includes('low') ? LOW_SCREENS : USUAL_SCREENS)[platform];
const wanted = words.filter((word) => !['dark', 'low'].includes(word));
const steps = [{ title: 'a new user signs in', run: signIn }, ...STEPS].filter(
  ({ title }, index) =>
    index === 0 || wanted.length === 0 || wanted.some((word) => title.includes(word)),
);

const sandbox = await startSandbox();
const browser = await chromium.launch({
  executablePath: KORVANE_BROWSER,
  args: ['--allow-file-access-from-files', '--disable-web-security'],
});
const page = await browser.newPage({
  viewport: screen,
  deviceScaleFactor: 2,
  colorScheme: theme,
});
rmSync(PICTURES_FOLDER, { recursive: true, force: true });
mkdirSync(PICTURES_FOLDER, { recursive: true });

/** Takes a picture after each action that has changed the screen. */
const watch = (phone: Phone, title: string): Phone => {
  const draw = createPictures(phone.display, sandbox.url);
  let last = '';
  let count = 0;
  const shoot = async (control: string) => {
    await phone.pause(CALM_MS);
    const content = draw();
    if (content === last) return;
    last = content;
    count += 1;
    // Only a page in a file may load the fonts and pictures of the application.
    writeFileSync(DRAWING, content);
    await page.goto(pathToFileURL(DRAWING).href);
    const name = `${title} ${String(count).padStart(2, '0')} ${control}.png`;
    await page.screenshot({ path: join(PICTURES_FOLDER, name.replaceAll('/', ' ')) });
  };
  const actions = ACTIONS.map((name) => {
    const act = phone[name] as (...values: unknown[]) => Promise<unknown>;
    const actAndShoot = async (...values: unknown[]) => {
      const result = await act(...values);
      await shoot(String(values[0] ?? name));
      return result;
    };
    return [name, actAndShoot];
  });
  return { ...phone, ...Object.fromEntries(actions) };
};

const storage = createStorage();
for (const { title, run } of steps) {
  const bundle = findBundle('plain', platform);
  const phone = await startPhone({
    platform,
    screen,
    bundle,
    sandboxUrl: sandbox.url,
    storage,
    theme,
  });
  try {
    await run(watch(phone, title));
    console.info(title);
  } catch (error) {
    process.exitCode = 1;
    console.error(`${title}: ${error}`);
  }
  phone.stop();
}
rmSync(DRAWING, { force: true });
await browser.close();
await sandbox.close();
