require('./settings.cjs');
const claimedPaths = require('./claimed-paths.json');
const questions = require('./permission-questions.json');

const {
  APPLE_TEAM_ID,
  BUILD_NUMBER,
  EXPO_PUBLIC_APP_LINK_HOSTS = '',
  EXPO_PUBLIC_SHORT_LINK_HOSTS = '',
  EXPO_PUBLIC_WEB_APP_URL,
  GOOGLE_SERVICES_FILE,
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
 * from the latter, so it must contain the same ones.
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

/** Adds to `app.json` what depends on the settings and the language. */
module.exports = ({ config }) => ({
  ...config,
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
    infoPlist: { ...questions.en, CFBundleAllowMixedLocalizations: true },
  },
  plugins: [...config.plugins, './native-project.cjs'],
  locales: Object.fromEntries(
    Object.entries(questions).map(([language, ios]) => [language, { ios }]),
  ),
});
