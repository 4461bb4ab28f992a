import { LOCAL_ORIGIN } from '@korvane/platform';

/**
 * URLs and keys, which are fixed when the application is built. The file `.env` explains each
 * setting. All of them are optional: URLs default to the local server, and an empty key disables
 * its service. Expo replaces `process.env.NAME` by its value, but only where it is written in
 * exactly this form.
 */
const LOCAL_SOCKETS = LOCAL_ORIGIN.replace(/^http/, 'ws');

export const GRAPHQL_URL = process.env.EXPO_PUBLIC_GRAPHQL_URL || LOCAL_ORIGIN;
/** A local API is the sandbox, which also replaces the services of other companies. */
export const IS_API_LOCAL =
  GRAPHQL_URL === process.env.EXPO_PUBLIC_SANDBOX_ORIGIN ||
  /^https?:\/\/(localhost|127\.0\.0\.1|\[::1\])(?![^:/])/.test(GRAPHQL_URL);
export const WEB_APP_URL = process.env.EXPO_PUBLIC_WEB_APP_URL || LOCAL_ORIGIN;
export const WEB_FORM_TEST_ENV_ORIGIN =
  process.env.EXPO_PUBLIC_WEB_FORM_TEST_ENV_ORIGIN || LOCAL_ORIGIN;
export const WS_QUOTES_URL = process.env.EXPO_PUBLIC_WS_QUOTES_URL || `${LOCAL_SOCKETS}/quotes/ws`;
export const GOOGLE_CLIENT_ID = process.env.EXPO_PUBLIC_GOOGLE_CLIENT_ID || '';
export const FACEBOOK_APP_ID = process.env.EXPO_PUBLIC_FACEBOOK_APP_ID || '';
export const GIPHY_API_KEY =
  process.env.EXPO_PUBLIC_GIPHY_API_KEY || (IS_API_LOCAL ? 'sandbox' : '');
export const GIPHY_URL =
  process.env.EXPO_PUBLIC_GIPHY_URL ||
  (process.env.EXPO_PUBLIC_GIPHY_API_KEY
    ? 'https://api.giphy.com/v1/gifs'
    : `${LOCAL_ORIGIN}/gifs`);
export const DD_CLIENT_TOKEN =
  process.env.EXPO_PUBLIC_DD_CLIENT_TOKEN || (IS_API_LOCAL ? 'sandbox' : '');
export const DD_RUM_APPLICATION_ID =
  process.env.EXPO_PUBLIC_DD_RUM_APPLICATION_ID || (IS_API_LOCAL ? 'sandbox' : '');
export const DD_URL =
  process.env.EXPO_PUBLIC_DD_URL ||
  (process.env.EXPO_PUBLIC_DD_CLIENT_TOKEN
    ? 'https://browser-intake-datadoghq.eu'
    : `${LOCAL_ORIGIN}/monitoring`);
export const FIREBASE_API_KEY =
  process.env.EXPO_PUBLIC_FIREBASE_API_KEY || (IS_API_LOCAL ? 'sandbox' : '');
export const FIREBASE_APP_ID =
  process.env.EXPO_PUBLIC_FIREBASE_APP_ID || (IS_API_LOCAL ? '1:1:web:sandbox' : '');
export const REMOTE_CONFIG_URL =
  process.env.EXPO_PUBLIC_REMOTE_CONFIG_URL ||
  (process.env.EXPO_PUBLIC_FIREBASE_API_KEY
    ? 'https://firebaseremoteconfig.googleapis.com'
    : `${LOCAL_ORIGIN}/remote-config`);
export const CUSTOMER_IO_KEY =
  process.env.EXPO_PUBLIC_CUSTOMER_IO_KEY || (IS_API_LOCAL ? 'sandbox' : '');
export const CUSTOMER_IO_URL =
  process.env.EXPO_PUBLIC_CUSTOMER_IO_URL ||
  (process.env.EXPO_PUBLIC_CUSTOMER_IO_KEY
    ? 'https://track.customer.io/api/v1'
    : `${LOCAL_ORIGIN}/api/v1`);
export const CUSTOMER_IO_EMAIL_URL =
  process.env.EXPO_PUBLIC_CUSTOMER_IO_EMAIL_URL || (IS_API_LOCAL ? LOCAL_ORIGIN : '');
export const SEGMENT_IO_KEY =
  process.env.EXPO_PUBLIC_SEGMENT_IO_KEY || (IS_API_LOCAL ? 'sandbox' : '');
export const SEGMENT_IO_URL =
  process.env.EXPO_PUBLIC_SEGMENT_IO_URL ||
  (process.env.EXPO_PUBLIC_SEGMENT_IO_KEY ? 'https://api.segment.io/v1' : `${LOCAL_ORIGIN}/events`);
export const INTERCOM_APP_ID =
  process.env.EXPO_PUBLIC_INTERCOM_APP_ID || (IS_API_LOCAL ? 'sandbox' : '');
export const INTERCOM_SCRIPT_URL = process.env.EXPO_PUBLIC_INTERCOM_APP_ID
  ? undefined
  : `${LOCAL_ORIGIN}/support/messenger.js`;
export const INTERCOM_REGION = process.env.EXPO_PUBLIC_INTERCOM_REGION || '';
export const INTERCOM_ANDROID_KEY = process.env.EXPO_PUBLIC_INTERCOM_ANDROID_KEY || '';
export const INTERCOM_IOS_KEY = process.env.EXPO_PUBLIC_INTERCOM_IOS_KEY || '';
export const COINBASE_CLIENT_ID = process.env.EXPO_PUBLIC_COINBASE_CLIENT_ID || '';
export const COINBASE_CLIENT_SECRET = process.env.EXPO_PUBLIC_COINBASE_CLIENT_SECRET || '';
export const PLAID_SCRIPT_URL =
  process.env.EXPO_PUBLIC_PLAID_SCRIPT_URL ||
  (IS_API_LOCAL
    ? `${LOCAL_ORIGIN}/plaid/link-initialize.js`
    : 'https://cdn.plaid.com/link/v2/stable/link-initialize.js');
export const UNLEASH_PROXY_URL =
  process.env.EXPO_PUBLIC_UNLEASH_PROXY_URL || `${LOCAL_ORIGIN}/proxy`;
export const UNLEASH_PROXY_CLIENT_KEY =
  process.env.EXPO_PUBLIC_UNLEASH_PROXY_CLIENT_KEY || (IS_API_LOCAL ? 'sandbox' : '');
export const CALL_TO_ACTION_COLOR_FLAG = process.env.EXPO_PUBLIC_CALL_TO_ACTION_COLOR_FLAG || '';
export const LOCIZE_PROJECT_ID = process.env.EXPO_PUBLIC_LOCIZE_PROJECT_ID || '';
export const LOCIZE_API_KEY = process.env.EXPO_PUBLIC_LOCIZE_API_KEY || '';
export const LOCIZE_PROJECT_VERSION = process.env.EXPO_PUBLIC_LOCIZE_PROJECT_VERSION || 'stable';
export const LOCIZE_URL = process.env.EXPO_PUBLIC_LOCIZE_URL || 'https://api.locize.app';
export const STATIC_STORAGE_HOST = process.env.EXPO_PUBLIC_STATIC_STORAGE_HOST || LOCAL_ORIGIN;
export const IMAGE_GENERATOR_HOST = process.env.EXPO_PUBLIC_IMAGE_GENERATOR_HOST || LOCAL_ORIGIN;
/** The application's id in the App Store. */
export const APP_STORE_ID = process.env.EXPO_PUBLIC_APP_STORE_ID || '';
/** The address that users write to for help. */
export const SUPPORT_EMAIL = process.env.EXPO_PUBLIC_SUPPORT_EMAIL || 'support@example.com';
