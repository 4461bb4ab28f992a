import { isObject } from '@korvane/utils';

/**
 * The links in our mails are signed, and whoever knows the signature can use the link. So it is with
 * the page on which somebody signs in to a bank.
 */
const SECRETS = ['signature', 'token', 'uri'];

/** A route's parameters, and those of the routes inside it, as a report may carry them. */
export const withoutSecrets = (params: object): object =>
  Object.fromEntries(
    Object.entries(params)
      .filter(([name]) => !SECRETS.includes(name))
      .map(([name, value]) => [
        name,
        name === 'params' && isObject(value) ? withoutSecrets(value) : value,
      ]),
  );
