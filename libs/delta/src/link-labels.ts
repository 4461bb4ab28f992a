import { readUrl } from '@korvane/utils';
import type { Operation } from './delta';
import { getLinkAddress } from './link-address';

/**
 * What people read as an address: with a path, a mail address, or with a protocol or "www.". The
 * groups are what stands before it, because Safari can't read lookbehinds before version 16.4.
 */
const ADDRESS =
  /(^|[^\p{L}\d.-])(?:[\p{L}\d-]+\.)+[a-z]{2,}\/\S*|((?:^|[^\p{L}\d._%+'&-])['&]?|['&]{2})(?![Ww]{3}\.)[\p{L}\d._%+-]+(?:['&][\p{L}\d._%+-]+)*@[^\s@]+\.\p{L}{2,}|(^|\P{L})(?:\p{L}+:[/\\]{2}|[Ww]{3}\.)\S+/gu;

/**
 * A label that contains only one name with a dot, and punctuation: what stands before the name, the
 * name, and its ending. "@peter.li" is a person.
 */
const NAME = /^([^\p{L}\d@]*)((?:[\p{L}\d][\p{L}\p{M}\d-]*\.)+(\p{L}{2,}))(?=[^\p{L}\d]*$)/u;

/**
 * By these endings, in small letters, people recognise the name of a host: two letters, as for
 * countries, or a word that is usual for companies and banks. An ending with letters of another
 * alphabet may only look like one. ".md" belongs to a country as well, but people read "readme.md" as
 * the name of a file. No site has the ending of "E.on".
 */
const HOST_ENDING =
  /^(?!(?:gz|js|md|on|py|ts)$)(?:\p{L}{2}|app|bank|biz|capital|com|dev|edu|exchange|finance|gov|info|money|net|online|org|shop|trade|trading|xyz|.*[^\0-\u024f].*)$/u;

/** Two letters in capitals name a stock exchange, as in "VOW3.DE". "Booking.com" is a company. */
const NO_HOST = /\.[A-Z]{2}$|^\p{Lu}.*\.com$/u;

const INVISIBLE = /\p{Cf}/gu;

/**
 * Replaces addresses in the labels of links if the link opens another site. Otherwise it could show
 * one address and open another.
 */
export const correctLabels = (operations: readonly Operation[]): Operation[] => {
  // A label with several formats consists of several parts.
  const labels: [Operation, ...Operation[]][] = [];
  for (const operation of operations) {
    const link = operation.attributes?.link;
    const previous = labels.at(-1);
    if (link && previous?.[0].attributes?.link === link) previous.push(operation);
    else labels.push([operation]);
  }
  return labels.flatMap((parts) => {
    const [{ attributes }] = parts;
    const address = typeof attributes?.link === 'string' && getLinkAddress(attributes.link);
    const label = parts.map(({ insert }) => insert).join('');
    const insert = address ? correctLabel(label, address) : label;
    return insert === label ? parts : [{ insert, attributes }];
  });
};

const correctLabel = (label: string, address: string) => {
  const target = address.replace(/^mailto:([^?]*).*/, '$1');
  const correct = (shown: string) => (isSameSite(shown, target) ? shown : target);
  const visible = label.normalize('NFKC').replace(INVISIBLE, '');
  const corrected = visible
    .replace(NAME, (all, before: string, name: string, ending: string) =>
      HOST_ENDING.test(ending.toLowerCase()) && !NO_HOST.test(name) ? before + correct(name) : all,
    )
    .replace(ADDRESS, (all: string, beforePath = '', beforeMail = '', beforeProtocol = '') => {
      const before = beforePath + beforeMail + beforeProtocol;
      return before + correct(all.slice(before.length));
    });
  return corrected === visible ? label : corrected;
};

const MAIL = /^[^/]+@/;

/** Only compares the hosts, because a shown address can be shortened. */
const isSameSite = (shown: string, target: string) => {
  if (MAIL.test(shown) && MAIL.test(target)) return shown.toLowerCase() === target.toLowerCase();
  const [one, other] = [readHost(shown), readHost(target)];
  return one === other || one.endsWith(`.${other}`) || other.endsWith(`.${one}`);
};

/** The host that people read in an address, without "www.". */
const readHost = (address: string) => {
  const start = MAIL.test(address) ? MAIL : /^\p{L}+:[/\\]{2}/u;
  const [shown = ''] = address.replace(start, '').split(/[/\\?#:@…]/);
  // Without the comma or bracket that may follow an address in a sentence.
  const [host = shown] = /^.*[\p{L}\p{M}\d]/u.exec(shown) ?? [];
  return (readUrl(`https://${host}`)?.hostname ?? host).replace(/^www\./, '');
};
