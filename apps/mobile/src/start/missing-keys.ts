import * as config from '../utils/config';

const SERVICES: [name: string, ...keys: (string | boolean)[]][] = [
  ['monitoring', config.DD_CLIENT_TOKEN, config.DD_RUM_APPLICATION_ID],
  ['remote configuration', config.FIREBASE_API_KEY, config.FIREBASE_APP_ID],
  ['usage statistics', config.SEGMENT_IO_KEY],
  ['push reports', config.CUSTOMER_IO_KEY],
  ['feature flags', config.UNLEASH_PROXY_CLIENT_KEY],
  ['newer translations', config.LOCIZE_PROJECT_ID || config.IS_API_LOCAL],
  ['GIF search', config.GIPHY_API_KEY],
  ['Coinbase connections', config.COINBASE_CLIENT_ID],
];

/** Lists in the console the services that are off because their keys are missing. */
export const tellMissingKeys = () => {
  const missing = SERVICES.filter(([, ...keys]) => !keys.every(Boolean)).map(([name]) => name);
  if (missing.length > 0) console.info(`Off without a key (see .env): ${missing.join(', ')}`);
};
