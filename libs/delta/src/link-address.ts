const PROTOCOLS = ['http:', 'https:', 'mailto:'];

/**
 * Returns the address of a link in a user's text, or undefined if it is unsafe: if it would run a
 * script, or open a file or another application, or if it has a user name, which looks like a host
 * name. An address that begins with "www." becomes an https address.
 */
export const getLinkAddress = (link: string): string | undefined => {
  const address = /^www\./i.test(link) ? `https://${link}` : link;
  if (!URL.canParse(address)) return undefined;
  const { href, password, protocol, username } = new URL(address);
  return PROTOCOLS.includes(protocol) && !username && !password ? href : undefined;
};
