import assert from 'node:assert/strict';
import { execFile } from 'node:child_process';
import {
  cpSync,
  mkdirSync,
  mkdtempSync,
  readFileSync,
  rmSync,
  symlinkSync,
  writeFileSync,
} from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { after, before, test } from 'node:test';
import { promisify } from 'node:util';

const root = join(import.meta.dirname, '..');
const SETTINGS = `
APPLE_TEAM_ID=ABCDE12345
BUILD_NUMBER=42
EXPO_PUBLIC_WEB_APP_URL=https://app.example.com
EXPO_PUBLIC_SHORT_LINK_HOSTS=short.example.com
`;

const folder = mkdtempSync(join(tmpdir(), 'korvane-native-'));
const project = join(folder, 'apps/mobile');
const read = (file: string) => readFileSync(join(project, file), 'utf8');
const readManifest = () => read('android/app/src/main/AndroidManifest.xml');
const readCode = () => ({
  activity: read('android/app/src/main/java/com/korvane/app/MainActivity.kt'),
  gradle: read('android/app/build.gradle'),
  manifest: readManifest(),
});
let first = {};

const { HOME, PATH } = process.env;
const env = {
  NODE_ENV: 'production' as const,
  CI: '1',
  EXPO_NO_TELEMETRY: '1',
  EXPO_OFFLINE: '1',
  HOME,
  PATH,
};
const runNode = (...values: string[]) =>
  promisify(execFile)(process.execPath, values, { cwd: project, env });

/** The projects that Gradle and Xcode get, made where a build finds its settings in files alone. */
before(async () => {
  mkdirSync(project, { recursive: true });
  writeFileSync(join(folder, '.env'), SETTINGS);
  symlinkSync(join(root, 'node_modules'), join(folder, 'node_modules'));
  symlinkSync(join(root, 'apps/mobile/src'), join(project, 'src'));
  cpSync(join(root, 'apps/mobile'), project, {
    recursive: true,
    filter: (path) => path.endsWith('/mobile') || /\/mobile\/[^/]+\.(cjs|json)$/.test(path),
  });
  const makeProjects = () =>
    runNode(join(root, 'node_modules/expo/bin/cli'), 'prebuild', '--no-install');
  await makeProjects();
  first = readCode();
  await makeProjects();
});
after(() => rmSync(folder, { recursive: true, force: true }));

test('a native build finds its settings, though Expo exchanges the environment before', async () => {
  const code = `process.env = { ...process.env };
require('./app.config.cjs');
console.log(process.env.EXPO_PUBLIC_WEB_APP_URL)`;
  const { stdout } = await runNode('--eval', code);
  assert.equal(stdout.trim(), 'https://app.example.com');
});

test('Android brings links here that have a screen, and leaves the others to the browser', () => {
  const claims = Array.from(
    readManifest().matchAll(
      /android:scheme="(https)" android:host="(.*?)"(?: android:pathPattern="(.*?)")?/g,
    ),
    ([, scheme, host, path = '.*']) => `${scheme}://${host}${path}`,
  );
  // Of a pattern's last piece, Android lets nothing be missing but what ".*" stands for.
  const isClaimed = (url: string) =>
    claims.some((claim) =>
      claim.endsWith('.*') ? url.startsWith(claim.slice(0, -2)) : claim === url,
    );
  for (const [url, expected] of Object.entries({
    'https://app.example.com/': true,
    'https://app.example.com/u/jane.doe': true,
    'https://app.example.com/reset-password': true,
    'https://app.example.com/reset-password/': true,
    'https://app.example.com/settings/account': false,
    'https://app.example.com/coinbase/callback/mobile': true,
    'https://short.example.com/x7': true,
    'https://app.example.com/signed-in.html': false,
    'https://app.example.com/callback/plaid': false,
  })) {
    assert.equal(isClaimed(url), expected, url);
  }
});

test('Android lets the application use the camera, up to Android 12 see photos, and no more', () => {
  const permissions = Array.from(
    readManifest().matchAll(/<uses-permission android:name="android\.permission\.(\w+)"(.*?)\/>/g),
  ).flatMap(([, name, rest]) => (rest?.includes('remove') ? [] : [name]));
  assert.deepEqual(permissions, [
    'CAMERA',
    'INTERNET',
    'READ_EXTERNAL_STORAGE',
    'VIBRATE',
    // Up to Android 9, no camera opens without it.
    'WRITE_EXTERNAL_STORAGE',
  ]);
  // A package asks for all photos on newer ones, which Google refuses.
  assert.match(readManifest(), /READ_MEDIA_IMAGES" tools:node="remove"/);
  // A device without a camera may have the application, too.
  assert.match(readManifest(), /"android\.hardware\.camera" android:required="false"/);
});

test('a project that is brought up to date keeps its code as it was', () => {
  assert.deepEqual(readCode(), first);
});

test('Android mirrors nothing, and forgets a link that it has followed', () => {
  const { activity, manifest } = readCode();
  assert.match(manifest, /android:supportsRtl="false"/);
  assert.match(activity, /savedInstanceState != null[\s\S]+ACTION_MAIN[\s\S]+super\.onCreate\(/);
  assert.match(activity, /fun onNewIntent\([^}]+setIntent\(intent\)/);
});

test('a build for a store has its number, and its own key', () => {
  const { gradle } = readCode();
  assert.match(gradle, /versionCode 42\b/);
  assert.match(gradle, /release\.signingConfig = android\.signingConfigs\.store/);
  assert.match(read('ios/Korvane/Info.plist'), /<key>CFBundleVersion<\/key>\s*<string>42</);
  assert.match(read('ios/Korvane.xcodeproj/project.pbxproj'), /DEVELOPMENT_TEAM = ABCDE12345/);
});

test('an iPhone has an answer to why, in each language, before it asks somebody', () => {
  const readKeys = (text: string, form: RegExp) =>
    Array.from(text.matchAll(form), ([, key]) => key).sort();
  const keys = readKeys(read('ios/Korvane/Info.plist'), /<key>(NS\w+UsageDescription)</g);
  // Without one of these, the system ends the application in place of asking.
  assert.deepEqual(keys, [
    'NSCameraUsageDescription',
    'NSPhotoLibraryAddUsageDescription',
    'NSPhotoLibraryUsageDescription',
  ]);
  for (const language of ['de', 'en', 'es', 'fr', 'it', 'pt']) {
    const texts = read(`ios/Korvane/Supporting/${language}.lproj/InfoPlist.strings`);
    assert.deepEqual(readKeys(texts, /^"(\w+)" = "./gm), keys, language);
  }
});

test('an iPhone lets the application take messages, links and who signs in with Apple', () => {
  const rights = read('ios/Korvane/Korvane.entitlements');
  for (const right of [
    'aps-environment',
    'com.apple.developer.applesignin',
    'applinks:app.example.com',
    'applinks:short.example.com',
  ]) {
    assert.ok(rights.includes(`>${right}<`), right);
  }
  assert.match(read('ios/Korvane/Info.plist'), /<string>remote-notification</);
});
