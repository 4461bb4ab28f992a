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
 * A device opens these here instead of in its browser, if their hosts agree: each by
 * `/.well-known/assetlinks.json` and `/.well-known/apple-app-site-association`. An iPhone takes the
 * paths from the latter, which has to name the same ones.
 *
 * Of the web application, only paths with a screen are claimed, and the one by which an exchange leads
 * back. Whoever signs in with a provider comes back to another, whose page calls the application: who
 * is brought here instead is not signed in. ".*" at the end stands for anything. A slash at the end
 * makes another path, since no pattern of Android's can say that a last letter may be missing.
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

/** Adds to `app.json` what differs from one deployment to the next, and from language to language. */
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
