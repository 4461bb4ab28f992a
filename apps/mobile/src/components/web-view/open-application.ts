import { Linking } from 'react-native';
import { isWebAddress } from './web-address';

const SCHEME = /^[a-z][a-z\d+.-]*:/i;

/** They run scripts, read files, or control this application. */
const FORBIDDEN = /^(about|blob|content|data|file|intent|javascript|com\.korvane\.app):/i;

/**
 * Returns the addresses to try for a page's link to another application, the best one first.
 *
 * Android's `intent:` links could start any part of an application, with any data. Only their plain
 * address is used, and what they name in case that no application opens it: a web page, or the
 * application in the store.
 */
export const listTargets = (link: string): string[] => {
  const [, rest, intent = ''] = /^intent:(.*?)#Intent;(.*)$/i.exec(link) ?? [];
  const fields = new URLSearchParams(intent.replaceAll(';', '&'));
  const fallback = fields.get('S.browser_fallback_url') ?? '';
  const store = fields.get('package');
  const scheme = fields.get('scheme');
  const targets = [rest === undefined ? link : scheme ? `${scheme}:${rest}` : rest];
  if (isWebAddress(fallback)) targets.push(fallback);
  else if (store) targets.push(`market://details?${new URLSearchParams({ id: store })}`);
  return targets.filter((target) => SCHEME.test(target) && !FORBIDDEN.test(target));
};

/** Opens a page's link in another application. Does nothing if there is none for it. */
export const openApplication = async (link: string) => {
  for (const target of listTargets(link)) {
    const isOpened = await Linking.openURL(target).then(
      () => true,
      () => false,
    );
    if (isOpened) return;
  }
};
