const { EXPO_PUBLIC_APP_LINK_HOSTS, EXPO_PUBLIC_SHORT_LINK_HOSTS, EXPO_PUBLIC_WEB_APP_URL } =
  process.env;

const HOSTS = [
  EXPO_PUBLIC_WEB_APP_URL && new URL(EXPO_PUBLIC_WEB_APP_URL).host,
  ...`${EXPO_PUBLIC_APP_LINK_HOSTS ?? ''},${EXPO_PUBLIC_SHORT_LINK_HOSTS ?? ''}`.split(/[\s,]+/),
].filter(Boolean);

/**
 * Adds to `app.json` the hosts whose links a device opens here instead of in its browser. Each must
 * agree, by `/.well-known/apple-app-site-association` and `/.well-known/assetlinks.json`.
 */
module.exports = ({ config }) => {
  if (HOSTS.length === 0) return config;
  const links = {
    action: 'VIEW',
    autoVerify: true,
    category: ['BROWSABLE', 'DEFAULT'],
    data: HOSTS.map((host) => ({ scheme: 'https', host })),
  };
  return {
    ...config,
    android: { ...config.android, intentFilters: [links] },
    ios: { ...config.ios, associatedDomains: HOSTS.map((host) => `applinks:${host}`) },
  };
};
