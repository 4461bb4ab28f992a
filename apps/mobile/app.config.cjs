const {
  EXPO_PUBLIC_APP_LINK_HOSTS,
  EXPO_PUBLIC_SHORT_LINK_HOSTS,
  EXPO_PUBLIC_WEB_APP_URL,
  GOOGLE_SERVICES_FILE,
} = process.env;

const HOSTS = [
  EXPO_PUBLIC_WEB_APP_URL && new URL(EXPO_PUBLIC_WEB_APP_URL).host,
  ...`${EXPO_PUBLIC_APP_LINK_HOSTS ?? ''},${EXPO_PUBLIC_SHORT_LINK_HOSTS ?? ''}`.split(/[\s,]+/),
].filter(Boolean);

/**
 * A device opens these here instead of in its browser, if their hosts agree: each by
 * `/.well-known/apple-app-site-association` and `/.well-known/assetlinks.json`.
 */
const LINKS = {
  action: 'VIEW',
  autoVerify: true,
  category: ['BROWSABLE', 'DEFAULT'],
  data: HOSTS.map((host) => ({ scheme: 'https', host })),
};

/** Adds to `app.json` what differs from one deployment to the next. */
module.exports = ({ config }) => ({
  ...config,
  android: {
    ...config.android,
    ...(GOOGLE_SERVICES_FILE && { googleServicesFile: GOOGLE_SERVICES_FILE }),
    ...(HOSTS.length > 0 && { intentFilters: [LINKS] }),
  },
  ios: {
    ...config.ios,
    ...(HOSTS.length > 0 && { associatedDomains: HOSTS.map((host) => `applinks:${host}`) }),
  },
});
