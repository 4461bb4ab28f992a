import { spawnSync } from 'node:child_process';
import { ENGINES, openEngine } from './engines.ts';
import { expect as expectSoon, PASSWORD, test } from './sandbox.ts';

/** WebDriver's code for the key. */
const ESCAPE = '\ue00c';

const chooseDarkTheme = () => {
  localStorage['persist:root'] = JSON.stringify({ settings: '{"theme":"dark"}' });
};

/**
 * Runs in the editor's page. If the browser fills the background of that page, it uses the colour
 * "Canvas", and text in the same colour can't be read.
 */
const isTextVisible = () => {
  document.body.style.outlineColor = 'Canvas';
  const { color, outlineColor } = getComputedStyle(document.body);
  return color !== outlineColor;
};

// Each test starts a browser that renders without a graphics card, which takes a while.
test.setTimeout(180_000);
const expect = expectSoon.configure({ timeout: 60_000 });

for (const [name, engine] of Object.entries(ENGINES)) {
  test(`publishes a post with a mention in ${name}`, async ({ sandboxUrl }) => {
    const missing = engine.programs.filter((program) => spawnSync('which', [program]).status !== 0);
    test.skip(missing.length > 0, `Needs ${missing.join(', ')}`);
    await using browser = await openEngine(engine);
    // The device has a light theme. The dark one is stored from a page that doesn't start the
    // application, which would replace it.
    await browser.open(`${sandboxUrl}/icon.svg`);
    await browser.run(chooseDarkTheme);
    await browser.open(`${sandboxUrl}/login`);
    await browser.press('COMMON_INPUTS_EMAIL');
    await browser.type('demo@example.com');
    await browser.press('COMMON_INPUTS_PASSWORD');
    await browser.type(PASSWORD);
    await browser.press('LOGIN_SCREEN_LOGIN_BUTTON');
    await browser.press('FEED');
    await browser.press('CREATE_NEW_POST');
    const isSheetOpen = () => browser.sees('POST_CREATION_GIF');
    await expect.poll(isSheetOpen).toBe(true);
    // On a busy machine, the sheet can be visible before it handles keys.
    await expect(async () => {
      await browser.type(ESCAPE);
      await expect.poll(isSheetOpen, { timeout: 15_000 }).toBe(false);
    }).toPass();
    await browser.press('POST_CREATION_SELECT_EDITOR_BUTTON');
    await browser.type('Thanks, @hen');
    expect(await browser.runInEditor(isTextVisible)).toBe(true);
    await browser.press('POST_CREATION_MENTION_SUGGESTION_BUTTON');
    await browser.type('for gold');
    await browser.press('POST_CREATION_POST_BUTTON');
    await expect.poll(browser.read).toContain('Thanks, @henrik.lund for gold');
  });
}
