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
import { type Ask, beSignedIn, createAsk, openSession } from './session.ts';
import { openThrottledBrowser, SLOW_PHONE } from './throttled-browser.ts';

const ROUNDS = 3;
/** Time for what a browser does after its own start. */
const REST_MS = 2000;

const CONTENTS = [
  'POST_DETAILS_SCREEN',
  'PROFILE_SCREEN_FULL_NAME',
  'SECURITY_DETAILS_SCREEN',
  'PORTFOLIO_SCREEN_POSITION',
].map((mark) => `[data-testid=${mark}]`);

/** What is linked can be read where the splash was, before its screen can be used. */
const MOMENTS = {
  read: ['[data-preview]', ...CONTENTS].join(),
  used: `html:not(:has(#splash:not([inert]))) :is(${CONTENTS.join()})`,
};
const BLANK = { read: '[data-testid=BLANK]', used: '[data-testid=BLANK]' };

/** First visits that begin with somebody's link, in turns with the smallest application there is. */
const measurement: Measurement = {
  title: 'Start by a link, on a slow phone',
  async run() {
    const folders = { blank: join(cache, 'blank'), korvane: await provideWebBundle() };
    await exportApp(join(import.meta.dirname, 'blank'), ['web'], folders.blank);
    const place = mkdtempSync(join(tmpdir(), 'korvane-links-'));
    const clock = await startPageClock();
    clock.addTo(folders.blank, join(place, 'blank'), BLANK);
    clock.addTo(folders.korvane, join(place, 'korvane'), MOMENTS);
    const blank = await startSandbox({ webFolder: join(place, 'blank') });
    const korvane = await startSandbox({ webFolder: join(place, 'korvane') });
    let visits = 0;

    const visit = async (url: string, path: string, prepare = '') => {
      visits += 1;
      const browser = await openThrottledBrowser(join(place, `visit-${visits}`), SLOW_PHONE);
      try {
        // Any page of the server can do this, and this one runs nothing.
        await browser.open(`${url}/icon.svg`);
        await sleep(REST_MS);
        await browser.run(prepare);
        const times = Promise.all([clock.next('read'), clock.next('used')]);
        await browser.open(url + path);
        return await times;
      } finally {
        await browser.close();
      }
    };

    try {
      const token = await openSession(korvane.url, 'demo@example.com');
      const links = await findLinks(createAsk(korvane.url, { authorization: `Token ${token}` }));
      const people = { guest: '', 'signed in': `(${beSignedIn})('${token}')` };
      const lines: string[] = [];
      for (const [person, prepare] of Object.entries(people)) {
        for (const [name, path] of Object.entries(links)) {
          const times: number[][] = [];
          for (let round = 0; round < ROUNDS; round += 1) {
            const [blankTime = Number.NaN] = await visit(blank.url, '/');
            times.push([blankTime, ...(await visit(korvane.url, path, prepare))]);
          }
          const [blankTime = 0, read = 0, used = 0] = [0, 1, 2].map((index) =>
            median(times.map((taken) => taken[index] ?? Number.NaN)),
          );
          const tell = (time: number) => `${time.toFixed(0)} ms (${(time / blankTime).toFixed(2)})`;
          lines.push(
            `${name}, ${person}:`.padEnd(24) +
              `read after ${tell(read)}, used after ${tell(used)}, blank ${blankTime.toFixed(0)} ms`,
          );
        }
      }
      return lines;
    } finally {
      clock.close();
      await Promise.all([blank.close(), korvane.close()]);
      rmSync(place, { recursive: true, force: true, maxRetries: 10 });
    }
  },
};

export default measurement;

async function findLinks(ask: Ask) {
  const { feed } = await ask<{ feed: { results: { code: string }[] } }>(
    'query { feed: getActivities(limit: 1, offset: 0) { results { code } } }',
    {},
  );
  const { shared } = await ask<{ shared: { code: string } }>(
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
