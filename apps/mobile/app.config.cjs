require('./settings.cjs');
const { X509Certificate } = require('node:crypto');
const { mkdirSync, readFileSync, writeFileSync } = require('node:fs');
const { join } = require('node:path');
const { withDangerousMod, withInfoPlist } = require('expo/config-plugins');
const claimedPaths = require('./claimed-paths.json');
const nativeServices = require('./native-services.cjs');
const permissionQuestions = require('./permission-questions.json');

const {
  APPLE_TEAM_ID,
  BUILD_NUMBER,
  EXPO_PUBLIC_APP_LINK_HOSTS = '',
  EXPO_PUBLIC_PLAID_SDK,
  EXPO_PUBLIC_SHORT_LINK_HOSTS = '',
  EXPO_PUBLIC_UPDATES_URL,
  EXPO_PUBLIC_WEB_APP_URL,
  GOOGLE_SERVICES_FILE,
  UPDATES_CERTIFICATE,
} = process.env;

const list = (hosts) => hosts.split(/[\s,]+/).filter(Boolean);

const APP_HOSTS = [
  ...(EXPO_PUBLIC_WEB_APP_URL ? [new URL(EXPO_PUBLIC_WEB_APP_URL).host] : []),
  ...list(EXPO_PUBLIC_APP_LINK_HOSTS),
];
const SHORT_LINK_HOSTS = list(EXPO_PUBLIC_SHORT_LINK_HOSTS);
const HOSTS = [...APP_HOSTS, ...SHORT_LINK_HOSTS];

/**
 * Links that a device opens in the application instead of the browser. Their hosts must allow it in
 * `/.well-known/assetlinks.json` and `/.well-known/apple-app-site-association`; iPhones read the paths
 * from the latter.
 *
 * Only paths with a screen are claimed, and the one to which an exchange returns. Sign-in providers
 * return to another path, whose page calls the application; if the application opened that link
 * itself, the user wouldn't be signed in. ".*" at the end stands for anything. Paths with a slash at
 * the end are listed separately, because Android's patterns have no optional characters.
 */
const claim = (data) => ({
  action: 'VIEW',
  autoVerify: true,
  category: ['BROWSABLE', 'DEFAULT'],
  data,
});
const PATTERNS = claimedPaths.flatMap((path) =>
  path.endsWith('.*') ? [path] : [path, `${path}/`],
);
const LINKS = [
  APP_HOSTS.flatMap((host) =>
    PATTERNS.map((pathPattern) => ({ scheme: 'https', host, pathPattern })),
  ),
  SHORT_LINK_HOSTS.map((host) => ({ scheme: 'https', host })),
].filter((data) => data.length > 0);

/**
 * Writes Apple's file for each host. It also claims the path to which banks return from Plaid, which
 * Android must not open.
 */
const withLinkFiles = (config) =>
  withDangerousMod(config, [
    'ios',
    (change) => {
      const appPaths = [...PATTERNS, ...(EXPO_PUBLIC_PLAID_SDK ? ['/callback/plaid'] : [])];
      for (const host of HOSTS) {
        const folder = join(change.modRequest.platformProjectRoot, 'links', host);
        const paths = APP_HOSTS.includes(host) ? appPaths : ['.*'];
        const claim = {
          appIDs: [`${APPLE_TEAM_ID}.${config.ios.bundleIdentifier}`],
          components: paths.map((path) => ({ '/': path.replace('.*', '*') })),
        };
        mkdirSync(folder, { recursive: true });
        writeFileSync(
          join(folder, 'apple-app-site-association'),
          JSON.stringify({ applinks: { details: [claim] } }, null, 2),
        );
      }
      return change;
    },
  ]);

/** Why iPhones ask for a permission, by language. */
const QUESTIONS = Object.fromEntries(
  Object.entries(permissionQuestions).map(([language, texts]) => [
    language,
    Object.fromEntries(
      Object.entries(texts).filter(([name]) => !nativeServices.unusedQuestions.includes(name)),
    ),
  ]),
);

/** As the first plugin it runs last, so that no other one removes a question. */
const withQuestions = (config) =>
  withInfoPlist(config, (change) => {
    Object.assign(change.modResults, QUESTIONS.en);
    return change;
  });

/**
 * The file becomes a part of the application. So it must not contain the private key, and an empty
 * file would switch the check of signatures off.
 */
const isCertificate = (path) => {
  try {
    const text = readFileSync(join(__dirname, path), 'utf8');
    return !text.includes('PRIVATE KEY') && Boolean(new X509Certificate(text));
  } catch {
    return false;
  }
};

/**
 * Newer code that phones load without a store. They run it only if it is signed, and only in builds
 * with the same native code.
 */
const describeUpdates = () => {
  if (!EXPO_PUBLIC_UPDATES_URL) return {};
  if (!UPDATES_CERTIFICATE || !isCertificate(UPDATES_CERTIFICATE)) {
    throw new Error(
      'EXPO_PUBLIC_UPDATES_URL needs a certificate in UPDATES_CERTIFICATE, which .env explains.',
    );
  }
  const [, projectId] = /^https:\/\/u\.expo\.dev\/([\w-]+)$/.exec(EXPO_PUBLIC_UPDATES_URL) ?? [];
  return {
    runtimeVersion: { policy: 'fingerprint' },
    updates: {
      url: EXPO_PUBLIC_UPDATES_URL,
      requestHeaders: { 'expo-channel-name': 'production' },
      codeSigningCertificate: UPDATES_CERTIFICATE,
      codeSigningMetadata: { keyid: 'main', alg: 'rsa-v1_5-sha256' },
    },
    // The command that publishes to Expo's own server needs this.
    ...(projectId && { extra: { eas: { projectId } } }),
  };
};

/** Adds to `app.json` what depends on the settings and the language. */
module.exports = ({ config }) => ({
  ...config,
  ...describeUpdates(),
  android: {
    ...config.android,
    ...(GOOGLE_SERVICES_FILE && { googleServicesFile: GOOGLE_SERVICES_FILE }),
    versionCode: Number(BUILD_NUMBER) || 1,
    intentFilters: LINKS.map(claim),
  },
  ios: {
    ...config.ios,
    ...(APPLE_TEAM_ID && { appleTeamId: APPLE_TEAM_ID }),
    buildNumber: BUILD_NUMBER || '1',
    associatedDomains: HOSTS.map((host) => `applinks:${host}`),
    infoPlist: { CFBundleAllowMixedLocalizations: true },
  },
  plugins: [
    withQuestions,
    ...(APPLE_TEAM_ID ? [withLinkFiles] : []),
    ...config.plugins,
    ...nativeServices.plugins,
    './native-project.cjs',
  ],
  locales: Object.fromEntries(
    Object.entries(QUESTIONS).map(([language, ios]) => [language, { ios }]),
  ),
});
