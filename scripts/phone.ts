import { delimiter, dirname } from 'node:path';
import { Complaint } from './complaint.ts';
import { provideEditorPage } from './editor-page.ts';
import { EXPO_SETTINGS } from './export-app.ts';
import { ended, startNode, tool } from './processes.ts';
import { findOpenedHost, sandboxOrigin } from './sandbox-origin.ts';
import { root } from './settings.ts';

const [platform = '', ...options] = process.argv.slice(2);
if (!['android', 'ios'].includes(platform)) {
  throw new Complaint('Which phone? npm run phone -- android, or npm run phone -- ios');
}

const place = {
  folder: `${root}/apps/mobile`,
  env: {
    ...EXPO_SETTINGS,
    EXPO_PUBLIC_SANDBOX_ORIGIN: sandboxOrigin(await findOpenedHost()),
    // Gradle and Xcode call whichever Node comes first.
    PATH: [dirname(process.execPath), process.env.PATH].join(delimiter),
  },
};
const runExpo = (...args: string[]) => ended(startNode([tool('expo', 'expo'), ...args], place));

await provideEditorPage();
// An older project knows nothing of what has changed in the application's settings since.
process.exitCode =
  (await runExpo('prebuild', '--platform', platform, '--no-install')) ||
  (await runExpo(`run:${platform}`, '--device', ...options));
