import { startSandbox } from '../apps/sandbox/src/server.ts';
import { provideWebBundle } from '../scripts/web-bundle.ts';
import { type Measurement, PHONE } from './measurement.ts';
import { signIn } from './session.ts';

const MENTIONS = 50;
const LETTERS = 10_000;
const KEYS = 60;
const BETWEEN_KEYS = 80;
const AT_REST = 2000;
const TWO_FRAMES = 2 * (1000 / 60);
/** The browser tells of no shorter delay. */
const SHORTEST = 16;

declare global {
  interface Window {
    /** Milliseconds from the press of a key until its letter is seen, where it took a while. */
    delays: number[];
  }
}

/** How long a letter takes to appear in a text that is long already. */
const measurement: Measurement = {
  title: `A post of ${LETTERS.toLocaleString('en')} characters with ${MENTIONS} mentions`,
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
      await text.evaluate(paste, { letters: LETTERS / MENTIONS, mentions: MENTIONS });
      await page.waitForTimeout(AT_REST);
      await text.evaluate(watch);
      const before = (await text.innerText()).length;
      await page.keyboard.type('a'.repeat(KEYS), { delay: BETWEEN_KEYS });
      await page.waitForTimeout(AT_REST);
      const typed = (await text.innerText()).length - before;
      if (typed !== KEYS) throw new Error(`Only ${typed} of ${KEYS} letters are there.`);
      const delays = await text.evaluate(() => window.delays);
      const late = delays.filter((delay) => delay > TWO_FRAMES).length;
      return [
        `from key to paint: longest ${Math.max(SHORTEST, ...delays)} ms   over two frames: ${late} of ${KEYS}`,
      ];
    } finally {
      await context.close();
      await sandbox.close();
    }
  },
};

export default measurement;

/** Runs in the page. */
function paste(field: Element, { letters, mentions }: { letters: number; mentions: number }) {
  const name = 'clara.brandt';
  const mention = `<mention class="mention" data-scheme="&lt;profile:${name}&gt;" data-type="profile" data-value="${name}">@${name}</mention>`;
  const line = 'word '.repeat((letters - name.length) / 5);
  const clipboardData = new DataTransfer();
  clipboardData.setData('text/html', `<p>${mention} ${line}</p>`.repeat(mentions));
  const options = { bubbles: true, cancelable: true, clipboardData };
  field.dispatchEvent(new ClipboardEvent('paste', options));
}

/** Runs in the page. */
function watch() {
  window.delays = [];
  const observer = new PerformanceObserver((list) => {
    for (const { name, duration } of list.getEntries()) {
      if (name === 'keydown') window.delays.push(duration);
    }
  });
  observer.observe({ type: 'event', durationThreshold: 16 } as PerformanceObserverInit);
}
