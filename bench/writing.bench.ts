import { startSandbox } from '../apps/sandbox/src/server.ts';
import { provideWebBundle } from '../scripts/web-bundle.ts';
import { type Measurement, PHONE } from './measurement.ts';
import { signIn } from './session.ts';

const MENTIONS = 50;
const CHARACTERS = 10_000;
const KEYS = 60;
const KEY_INTERVAL_MS = 80;
const IDLE_MS = 2000;
const TWO_FRAMES_MS = 2 * (1000 / 60);
/** The browser doesn't report shorter delays. */
const SHORTEST_DELAY_MS = 16;

declare global {
  interface Window {
    /**
     * The milliseconds between a pressed key and its painted character. Very short ones are
     * missing.
     */
    delays: number[];
  }
}

/** Measures how long a typed character takes to appear in a long text. */
const measurement: Measurement = {
  title: `A post of ${CHARACTERS.toLocaleString('en')} characters with ${MENTIONS} mentions`,
  async run(browser) {
    const sandbox = await startSandbox({ webFolder: await provideWebBundle() });
    const context = await browser.newContext({ viewport: PHONE, screen: PHONE });
    try {
      await signIn(context, sandbox.url);
      const page = await context.newPage();
      await page.goto(sandbox.url);
      await page.getByTestId('FEED').click();
      await page.getByTestId('CREATE_NEW_POST').click();
      await page.getByRole('dialog').waitFor();
      await page.keyboard.press('Escape');
      const text = page.frameLocator('iframe').getByRole('textbox');
      await text.evaluate(paste, { characters: CHARACTERS / MENTIONS, mentions: MENTIONS });
      await page.waitForTimeout(IDLE_MS);
      await text.evaluate(watch);
      const before = (await text.innerText()).length;
      await page.keyboard.type('a'.repeat(KEYS), { delay: KEY_INTERVAL_MS });
      await page.waitForTimeout(IDLE_MS);
      const typed = (await text.innerText()).length - before;
      if (typed !== KEYS) throw new Error(`Only ${typed} of ${KEYS} characters have appeared`);
      const delays = await text.evaluate(() => window.delays);
      const late = delays.filter((delay) => delay > TWO_FRAMES_MS).length;
      return [
        `from key to paint: longest ${Math.max(SHORTEST_DELAY_MS, ...delays)} ms   over two frames: ${late} of ${KEYS}`,
      ];
    } finally {
      await context.close();
      await sandbox.close();
    }
  },
};

export default measurement;

/** Runs in the page. Pastes lines with a mention and this number of characters. */
function paste(field: Element, { characters, mentions }: { characters: number; mentions: number }) {
  const name = 'clara.brandt';
  const mention = `<mention class="mention" data-scheme="&lt;profile:${name}&gt;" data-type="profile" data-value="${name}">@${name}</mention>`;
  const line = 'word '.repeat((characters - name.length) / 5);
  const clipboardData = new DataTransfer();
  clipboardData.setData('text/html', `<p>${mention} ${line}</p>`.repeat(mentions));
  const options = { bubbles: true, cancelable: true, clipboardData };
  field.dispatchEvent(new ClipboardEvent('paste', options));
}

/** Runs in the page. Records the delays of pressed keys. */
function watch() {
  window.delays = [];
  const observer = new PerformanceObserver((list) => {
    for (const { name, duration } of list.getEntries()) {
      if (name === 'keydown') window.delays.push(duration);
    }
  });
  observer.observe({ type: 'event', durationThreshold: 16 } as PerformanceObserverInit);
}
