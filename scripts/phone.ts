import { existsSync } from 'node:fs';
import { delimiter, dirname } from 'node:path';
import { provideEditorPage } from './editor-page.ts';
import { EXPO_SETTINGS } from './export-app.ts';
import { ended, start, startNode, tool } from './processes.ts';
import { publishedSettings } from './published-settings.ts';
import { findOpenedHost, sandboxOrigin } from './sandbox-origin.ts';
import { root } from './settings.ts';
import { UserError } from './user-error.ts';

const [platform = '', ...options] = process.argv.slice(2);
if (!['android', 'ios'].includes(platform)) {
  throw new UserError('Which phone? npm run phone -- android, or npm run phone -- ios');
}

const isForStore = options.includes('--store');
const signature =
  platform === 'ios'
    ? ['APPLE_TEAM_ID']
    : ['ANDROID_KEYSTORE', 'ANDROID_KEYSTORE_PASSWORD', 'ANDROID_KEY_ALIAS'];
const forStore = isForStore ? publishedSettings('BUILD_NUMBER', ...signature) : undefined;

const openedHost = isForStore ? undefined : await findOpenedHost();
if (!isForStore && !openedHost && !process.env.EXPO_PUBLIC_GRAPHQL_URL) {
  throw new UserError(
    `The phone couldn't reach any server. Write SANDBOX_HOST=0.0.0.0 into .env.local, so that it reaches
the sandbox on this computer, or name your own server in EXPO_PUBLIC_GRAPHQL_URL.`,
  );
}

const place = {
  folder: `${root}/apps/mobile`,
  env: {
    ...EXPO_SETTINGS,
    ...(forStore ?? { EXPO_PUBLIC_SANDBOX_ORIGIN: sandboxOrigin(openedHost) }),
    // Gradle and Xcode run the first Node in the PATH.
    PATH: [dirname(process.execPath), process.env.PATH].join(delimiter),
  },
};
const runExpo = (...args: string[]) => ended(startNode([tool('expo', 'expo'), ...args], place));

const runInProject = (program: string, ...args: string[]) =>
  ended(start(program, args, { ...place, folder: `${place.folder}/${platform}` }));

const ARCHIVE = 'build/Korvane.xcarchive';

/** Builds an .aab file for Android, or opens the archive for iPhones in Xcode, which uploads it. */
const buildForStore = async () => {
  if (platform === 'android') return runInProject('./gradlew', 'bundleRelease');
  // If CocoaPods fails, Expo only prints a warning. CocoaPods writes this file last.
  if (!existsSync(`${place.folder}/ios/Podfile.lock`)) {
    throw new UserError('Xcode was not started, because CocoaPods could not install the packages.');
  }
  const archived = await runInProject(
    'xcodebuild',
    ...['-workspace', 'Korvane.xcworkspace', '-scheme', 'Korvane', '-configuration', 'Release'],
    ...['-destination', 'generic/platform=iOS', '-archivePath', ARCHIVE],
    ...['-allowProvisioningUpdates', 'archive'],
  );
  return archived || runInProject('open', ARCHIVE);
};

/** Without the name of a device, Expo lists all of them. */
const device = options.some((option) => /^(-d|--device)(=|$)/.test(option)) ? [] : ['--device'];

/** Without the flag, Expo also runs CocoaPods, and installs it if needed. `run:ios` does so itself. */
const install = platform === 'ios' && isForStore ? [] : ['--no-install'];

await provideEditorPage();
// Replaces the native project, so that it has the present settings.
process.exitCode =
  (await runExpo('prebuild', '--platform', platform, ...install)) ||
  (await (isForStore ? buildForStore() : runExpo(`run:${platform}`, ...device, ...options)));
