import assert from 'node:assert/strict';
import { generateKeyPairSync } from 'node:crypto';
import { globSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { after, before, test } from 'node:test';
import { prepareProject } from './native-project.ts';
import { SERVICE_SETTINGS } from './service-settings.ts';

const SETTINGS = {
  APPLE_TEAM_ID: 'ABCDE12345',
  BUILD_NUMBER: '42',
  EXPO_PUBLIC_WEB_APP_URL: 'https://app.example.com',
  EXPO_PUBLIC_SHORT_LINK_HOSTS: 'short.example.com',
};

const PACKAGES = join(import.meta.dirname, '../node_modules');
const CERTIFICATE = join(import.meta.dirname, 'certificate.pem');

const plain = prepareProject(SETTINGS);
const withServices = prepareProject({ ...SETTINGS, ...SERVICE_SETTINGS });
const projects = [plain, withServices];

const { read } = plain;
const readManifest = () => read('android/app/src/main/AndroidManifest.xml');
const readCode = (project = plain) => ({
  activity: project.read('android/app/src/main/java/com/korvane/app/MainActivity.kt'),
  delegate: project.read('ios/Korvane/AppDelegate.swift'),
  gradle: project.read('android/app/build.gradle'),
  manifest: project.read('android/app/src/main/AndroidManifest.xml'),
  podfile: project.read('ios/Podfile'),
  settings: project.read('android/settings.gradle'),
});
let first: object[] = [];

/** Creates the projects, and then applies the settings again to the same ones. */
before(async () => {
  await Promise.all(projects.map(({ create }) => create()));
  first = projects.map(readCode);
  await Promise.all(projects.map(({ create }) => create('--no-clean')));
});
after(() => {
  for (const { remove } of projects) remove();
});

test('a native build finds its settings, although Expo replaces `process.env` before', async () => {
  const code = `process.env = { ...process.env };
require('./app.config.cjs');
console.log(process.env.EXPO_PUBLIC_WEB_APP_URL)`;
  const address = await plain.runNode('--eval', code);
  assert.equal(address.trim(), 'https://app.example.com');
});

test('the native code of a service is only built with its settings', async () => {
  const list = `console.log(JSON.stringify(require('./native-services.cjs').unusedPackages))`;
  const services: string[] = JSON.parse(await plain.runNode('--eval', list));
  const linked = await plain.listLinked();
  assert.ok(services.length > 0);
  assert.deepEqual(linked.intersection(new Set(services)), new Set());
  assert.deepEqual(await withServices.listLinked(), linked.union(new Set(services)));
});

test('with a service that needs a newer Android, the application declares it', () => {
  const declaration = /^android\.minSdkVersion=25$/m;
  assert.match(withServices.read('android/gradle.properties'), declaration);
  assert.doesNotMatch(read('android/gradle.properties'), declaration);
});

test('phones run newer code only if it is signed', async () => {
  assert.match(readCode(withServices).manifest, /updates\.CODE_SIGNING_CERTIFICATE"/);
  assert.match(
    withServices.read('ios/Korvane/Supporting/Expo.plist'),
    /EXUpdatesCodeSigningCertificate</,
  );
  const { privateKey } = generateKeyPairSync('ed25519');
  const key = privateKey.export({ format: 'pem', type: 'pkcs8' });
  for (const text of ['', key, `${readFileSync(CERTIFICATE, 'utf8')}${key}`]) {
    const code = `require('node:fs').writeFileSync('wrong.pem', ${JSON.stringify(text)});
process.env.EXPO_PUBLIC_UPDATES_URL = 'https://updates.example.com';
process.env.UPDATES_CERTIFICATE = 'wrong.pem';
require('./app.config.cjs')({ config: { plugins: [] } })`;
    await assert.rejects(plain.runNode('--eval', code), /needs a certificate/);
  }
});

test('Android opens links in the application if it has a screen for them, and others in the browser', () => {
  const claims = Array.from(
    readManifest().matchAll(
      /android:scheme="(https)" android:host="(.*?)"(?: android:pathPattern="(.*?)")?/g,
    ),
    ([, scheme, host, path = '.*']) => `${scheme}://${host}${path}`,
  );
  // A path must match the pattern completely, and ".*" also matches an empty text.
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

test('Apple’s file for the server claims the same paths, and with Plaid that to which banks return', () => {
  const readPaths = (project: typeof plain, host: string) => {
    const file = project.read(`ios/links/${host}/apple-app-site-association`);
    const [{ appIDs, components }] = JSON.parse(file).applinks.details;
    assert.deepEqual(appIDs, ['ABCDE12345.com.korvane.app']);
    return components.map((component: { '/': string }) => component['/']);
  };
  const claimed = Array.from(
    readManifest().matchAll(/android:host="app\.example\.com" android:pathPattern="(.*?)"/g),
    ([, path = '']) => path.replace('.*', '*'),
  );
  assert.deepEqual(readPaths(plain, 'app.example.com'), claimed);
  assert.deepEqual(readPaths(withServices, 'app.example.com'), [...claimed, '/callback/plaid']);
  assert.deepEqual(readPaths(plain, 'short.example.com'), ['*']);
});

test('on Android, the application requests only the permissions that it needs', () => {
  const permissions = Array.from(
    readManifest().matchAll(/<uses-permission android:name="android\.permission\.(\w+)"(.*?)\/>/g),
  ).flatMap(([, name, rest]) => (rest?.includes('remove') ? [] : [name]));
  assert.deepEqual(permissions, [
    'CAMERA',
    'INTERNET',
    'READ_EXTERNAL_STORAGE',
    'VIBRATE',
    // Needed for the camera up to Android 9.
    'WRITE_EXTERNAL_STORAGE',
  ]);
  // A package adds this permission, but Google accepts it only for galleries and similar
  // applications.
  assert.match(readManifest(), /READ_MEDIA_IMAGES" tools:node="remove"/);
  // The application can also be installed on devices without a camera.
  assert.match(readManifest(), /"android\.hardware\.camera" android:required="false"/);
});

test('applying the settings again doesn’t change the projects’ code', () => {
  assert.deepEqual(projects.map(readCode), first);
});

test('on Android, layouts aren’t mirrored, and a link is opened only once', () => {
  const { activity, manifest } = readCode();
  assert.match(manifest, /android:supportsRtl="false"/);
  assert.match(activity, /savedInstanceState != null[\s\S]+ACTION_MAIN[\s\S]+super\.onCreate\(/);
  assert.match(activity, /fun onNewIntent\([^}]+setIntent\(intent\)/);
});

test('on Android, screens outlast a turn, a new font size, and a keyboard, mouse or dock', () => {
  const [, list = ''] = /configChanges="([^"]+)"/.exec(readManifest()) ?? [];
  const handled = new Set(list.split('|'));
  for (const change of [
    ...['orientation', 'screenLayout', 'screenSize', 'smallestScreenSize'],
    ...['fontScale', 'layoutDirection', 'locale'],
    ...['keyboard', 'keyboardHidden', 'navigation', 'touchscreen', 'uiMode'],
  ]) {
    assert.ok(handled.has(change), change);
  }
});

test('a build for a store has its build number, its signing key and the present code', () => {
  const { gradle } = readCode();
  assert.match(gradle, /versionCode 42\b/);
  assert.match(gradle, /release\.signingConfig = android\.signingConfigs\.store/);
  assert.match(gradle, /BundleHermesCTask\)[^}]+outputs\.upToDateWhen \{ false \}/);
  assert.match(read('ios/Korvane/Info.plist'), /<key>CFBundleVersion<\/key>\s*<string>42</);
  assert.match(read('ios/Korvane.xcodeproj/project.pbxproj'), /DEVELOPMENT_TEAM = ABCDE12345/);
});

test('on iOS, SDWebImage is compiled, because Apple refuses Expo’s ready-made one', async () => {
  // That has neither a privacy manifest nor a signature.
  const copies = globSync('{*,@*/*}/prebuilds/spm-deps/SDWebImage', { cwd: PACKAGES });
  const packages = copies.map((path) => path.replace(/.prebuilds.*/, ''));
  assert.deepEqual(new Set(await plain.listCompiled()), new Set(packages));
});

test('on iOS, each permission has an explanation in every language', () => {
  const readKeys = (text: string, form: RegExp) =>
    Array.from(text.matchAll(form), ([, key]) => key).sort();
  const expected = [
    'NSCameraUsageDescription',
    // For development: the application loads its code from a computer.
    'NSLocalNetworkUsageDescription',
    'NSPhotoLibraryAddUsageDescription',
    'NSPhotoLibraryUsageDescription',
  ];
  for (const [project, extra] of [
    [plain, []],
    // For voice messages to the support.
    [withServices, ['NSMicrophoneUsageDescription']],
  ] as const) {
    const keys = readKeys(project.read('ios/Korvane/Info.plist'), /<key>(NS\w+UsageDescription)</g);
    // If one is missing, iOS ends the application instead of requesting the permission.
    assert.deepEqual(keys, [...expected, ...extra].sort());
    for (const language of ['de', 'en', 'es', 'fr', 'it', 'pt']) {
      const texts = project.read(`ios/Korvane/Supporting/${language}.lproj/InfoPlist.strings`);
      assert.deepEqual(readKeys(texts, /^"(\w+)" = "./gm), keys, language);
    }
  }
});

test('on iOS, the system doesn’t ask at each start whether the user wants to select more photos', () => {
  assert.match(
    read('ios/Korvane/Info.plist'),
    /<key>PHPhotoLibraryPreventAutomaticLimitedAccessAlert<\/key>\s*<true\/>/,
  );
});

test('on iOS, the application may receive push messages and links, and use the sign-in with Apple', () => {
  const entitlements = read('ios/Korvane/Korvane.entitlements');
  for (const entitlement of [
    'aps-environment',
    'com.apple.developer.applesignin',
    'applinks:app.example.com',
    'applinks:short.example.com',
  ]) {
    assert.ok(entitlements.includes(`>${entitlement}<`), entitlement);
  }
  assert.match(read('ios/Korvane/Info.plist'), /<string>remote-notification</);
});
