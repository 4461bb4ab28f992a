import type { Settings } from './processes.ts';
import { UserError } from './user-error.ts';

/** The addresses that would otherwise be those of the sandbox, or of the web server itself. */
const ADDRESSES = [
  'EXPO_PUBLIC_GRAPHQL_URL',
  'EXPO_PUBLIC_WS_QUOTES_URL',
  'EXPO_PUBLIC_WEB_APP_URL',
  'EXPO_PUBLIC_WEB_SITE_URL',
  'EXPO_PUBLIC_SHORT_LINK_HOSTS',
  'EXPO_PUBLIC_HELP_CENTRE_URL',
  'EXPO_PUBLIC_SUPPORT_EMAIL',
  'EXPO_PUBLIC_STATIC_STORAGE_HOST',
  'EXPO_PUBLIC_IMAGE_GENERATOR_HOST',
  'EXPO_PUBLIC_CSV_TEMPLATE_URL',
];

/**
 * Returns what differs in a build that is published. Fails without all addresses and the named settings;
 * without one of the others, only a feature is missing.
 */
export function publishedSettings(...needed: string[]): Settings {
  const missing = [...needed, ...ADDRESSES].filter((name) => !process.env[name]);
  if (missing.length > 0) {
    throw new UserError(
      `A build that is published needs these settings, which .env explains:\n${missing.join('\n')}`,
    );
  }
  return { EXPO_PUBLIC_GALLERY: '' };
}
