import { readUrl } from '@korvane/utils';

const PROTOCOLS = ['http:', 'https:', 'mailto:'];

/**
 * Returns the address of a link in a user's text, or undefined if it is unsafe: if it would run a
 * script, or open a file or another application, or if it has a user name, which looks like a host
 * name. An address that begins with "www." becomes an https address.
 */
export const getLinkAddress = (link: string): string | undefined => {
  const url = readUrl(/^www\./i.test(link) ? `https://${link}` : link);
  if (!url) return undefined;
  const { href, password, protocol, username } = url;
  return PROTOCOLS.includes(protocol) && !username && !password ? href : undefined;
};
