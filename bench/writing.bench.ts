import { startSandbox } from '../apps/sandbox/src/server.ts';
import { provideWebBundle } from '../scripts/web-bundle.ts';
import { type Measurement, median, PHONE } from './measurement.ts';
import { signIn } from './session.ts';

const MENTIONS = 50;
const LETTERS = 10_000;
const KEYS = 60;
const BETWEEN_KEYS = 80;
const AT_REST = 2000;

declare global {
  interface Window {
    /** Milliseconds from the press of a key until its letter is seen. */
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
      await page.keyboard.type('a'.repeat(KEYS), { delay: BETWEEN_KEYS });
      await page.waitForTimeout(AT_REST);
      const delays = await text.evaluate(() => window.delays);
      if (delays.length < KEYS / 2) throw new Error(`Only ${delays.length} keys were seen.`);
      return [
        `from key to paint  median ${median(delays).toFixed(0)} ms   longest ${Math.max(...delays).toFixed(0)} ms`,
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
  // The browser tells of nothing shorter.
  observer.observe({ type: 'event', durationThreshold: 16 } as PerformanceObserverInit);
}
