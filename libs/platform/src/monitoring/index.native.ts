import { monitoring as client } from './client';

/**
 * With the keys of Datadog, its own package sends the reports, because it also notices crashes of
 * native code. Without them, the bundle doesn't contain it.
 */
export const monitoring: typeof client =
  process.env.EXPO_PUBLIC_DD_CLIENT_TOKEN && process.env.EXPO_PUBLIC_DD_RUM_APPLICATION_ID
    ? (require('./datadog') as typeof import('./datadog')).datadog
    : client;
