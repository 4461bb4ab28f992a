const PROTOCOLS = ['http:', 'https:', 'mailto:'];

/**
 * The address that a link in somebody's text leads to; nothing when it asks for a script, a file or
 * another application, or has a user name, which looks like a host. Without a protocol it is that of
 * a website.
 */
export const getLinkAddress = (link: string): string | undefined => {
  const address = /^www\./i.test(link) ? `https://${link}` : link;
  if (!URL.canParse(address)) return undefined;
  const { href, password, protocol, username } = new URL(address);
  return PROTOCOLS.includes(protocol) && !username && !password ? href : undefined;
};
