/*
 * Measures how long a slow phone needs from opening a link until its content can be read and used,
 * for guests and signed-in members. Copies of the real and a blank application get a script that
 * reports these moments to a local clock, and each copy is served by its own sandbox. Every visit
 * starts a browser with its own folder, prepares the storage, begins to wait for the reports and
 * only then opens the link. The blank application gives the time to which the others are compared.
 */
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { setTimeout as sleep } from 'node:timers/promises';
import { startSandbox } from '../apps/sandbox/src/server.ts';
import { exportApp } from '../scripts/export-app.ts';
import { cache } from '../scripts/settings.ts';
import { provideWebBundle } from '../scripts/web-bundle.ts';
import { type Measurement, median } from './measurement.ts';
import { startPageClock } from './page-clock.ts';
import { createApi, openSession, type SendToApi, storeSession } from './session.ts';
import { openThrottledBrowser, SLOW_PHONE } from './throttled-browser.ts';

const ROUNDS = 3;
/** The browser's own start ends within this time. */
const IDLE_MS = 2000;

const CONTENTS = [
  'POST_DETAILS_SCREEN',
  'PROFILE_SCREEN_FULL_NAME',
  'SECURITY_DETAILS_SCREEN',
  'PORTFOLIO_SCREEN_POSITION',
].map((mark) => `[data-testid=${mark}]`);

/**
 * The linked content can be read in place of the splash screen, before its own screen can be used.
 */
const MOMENTS = {
  read: ['[data-preview]', ...CONTENTS].join(),
  used: `html:not(:has(#splash:not([inert]))) :is(${CONTENTS.join()})`,
};
/**
 * The clock waits for both names on each visit, so the blank application has to report both,
 * though they mean the same moment here.
 */
const BLANK = { read: '[data-testid=BLANK]', used: '[data-testid=BLANK]' };

/** Measures first visits through a link, and compares them with a blank application. */
const measurement: Measurement = {
  title: 'Start by a link, on a slow phone',
  async run() {
    const folders = { blank: join(cache, 'blank'), korvane: await provideWebBundle() };
    await exportApp(join(import.meta.dirname, 'blank'), ['web'], folders.blank);
    const place = mkdtempSync(join(tmpdir(), 'korvane-links-'));
    const clock = await startPageClock();
    // The scripts go into copies in the temporary folder, so that the built applications stay
    // unchanged.
    clock.addTo(folders.blank, join(place, 'blank'), BLANK);
    clock.addTo(folders.korvane, join(place, 'korvane'), MOMENTS);
    const blank = await startSandbox({ webFolder: join(place, 'blank') });
    const korvane = await startSandbox({ webFolder: join(place, 'korvane') });
    let visits = 0;

    const visit = async (url: string, path: string, prepare = '') => {
      visits += 1;
      const browser = await openThrottledBrowser(join(place, `visit-${visits}`), SLOW_PHONE);
      try {
        // A page without scripts, to prepare the storage of this origin.
        await browser.open(`${url}/icon.svg`);
        await sleep(IDLE_MS);
        await browser.run(prepare);
        // Has to come before the page opens: the clock drops a report for which nobody is waiting
        // yet.
        const times = Promise.all([clock.next('read'), clock.next('used')]);
        await browser.open(url + path);
        // The `await` is needed, because `finally` would otherwise close the browser before the
        // page has reported.
        return await times;
      } finally {
        await browser.close();
      }
    };

    try {
      const token = await openSession(korvane.url, 'demo@example.com');
      const links = await findLinks(createApi(korvane.url, { authorization: `Token ${token}` }));
      // Turns the function into source text that calls itself with the token, to be run in the
      // page. `storeSession` therefore can't refer to anything outside its own body.
      const users = { guest: '', 'signed in': `(${storeSession})('${token}')` };
      const lines: string[] = [];
      for (const [user, prepare] of Object.entries(users)) {
        for (const [name, path] of Object.entries(links)) {
          const times: number[][] = [];
          for (let round = 0; round < ROUNDS; round += 1) {
            // The blank application is visited anew in each round, next to the link, so that both
            // are measured under similar conditions. Only its first time is kept.
            const [blankTime = Number.NaN] = await visit(blank.url, '/');
            times.push([blankTime, ...(await visit(korvane.url, path, prepare))]);
          }
          // Turns the rounds into columns and takes the median of each, so the three numbers may
          // come from different rounds.
          const [blankTime = 0, read = 0, used = 0] = [0, 1, 2].map((index) =>
            median(times.map((taken) => taken[index] ?? Number.NaN)),
          );
          // Adds the ratio to the blank application: 1500 ms against 1000 ms gives "1500 ms
          // (1.50)".
          const format = (time: number) =>
            `${time.toFixed(0)} ms (${(time / blankTime).toFixed(2)})`;
          lines.push(
            `${name}, ${user}:`.padEnd(24) +
              `readable after ${format(read)}, usable after ${format(used)}, blank ${blankTime.toFixed(0)} ms`,
          );
        }
      }
      return lines;
    } finally {
      clock.close();
      // The servers stop before the folder from which they serve is removed.
      await Promise.all([blank.close(), korvane.close()]);
      rmSync(place, { recursive: true, force: true, maxRetries: 10 });
    }
  },
};

export default measurement;

async function findLinks(sendToApi: SendToApi) {
  const { feed } = await sendToApi<{ feed: { results: { code: string }[] } }>(
    'query { feed: getActivities(limit: 1, offset: 0) { results { code } } }',
    {},
  );
  // The address of a shared portfolio needs a code that the server hands out, so the demo member
  // shares it first.
  const { shared } = await sendToApi<{ shared: { code: string } }>(
    'mutation ($payload: ShareAggregatedDashboardInput!) { shared: shareAggregatedDashboard(payload: $payload) { code } }',
    { payload: { covered: true, covered_author: false } },
  );
  return {
    post: `/activity/${feed.results[0]?.code}`,
    profile: '/u/jonas.keller',
    instrument: '/database/US0378331005',
    portfolio: `/dashboard/${shared.code}`,
  };
}
