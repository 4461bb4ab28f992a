import { readUrl } from '@korvane/utils';
import type { Operation } from './delta';
import { getLinkAddress } from './link-address';

/** What people read as an address: with a protocol, "www." or a path, or a mail address. */
const ADDRESS =
  /(?<!\p{L})(?:\p{L}+:[/\\]{2}|[Ww]{3}\.)\S+|(?<![\p{L}\d.-])(?:[\p{L}\d-]+\.)+[a-z]{2,}\/\S*|(?<![\p{L}\d._%+-])[\p{L}\d._%+-]+@[^\s@]+\.\p{L}{2,}/gu;

/**
 * The name of a host, if the label contains only that and punctuation. People recognise it by its
 * ending: two letters, as for countries, or a word that is usual for companies and banks. An ending
 * with letters of another alphabet may only look like one. ".md" belongs to a country as well, but
 * people read "readme.md" as the name of a file.
 */
const HOST =
  /(?<=^[^\p{L}\d]*)(?:[\p{L}\p{M}\d-]+\.)+(?!(?:js|md|py|ts)\P{L}*$)(?:\p{L}{2}|app|bank|biz|capital|com|edu|finance|gov|info|money|net|online|org|shop|\p{L}*(?=[\u0250-\uffff])\p{L}+)(?=[^\p{L}\d]*$)/iu;

/** In capitals, two letters name a stock exchange, as in "VOW3.DE". */
const TICKER = /\.[A-Z]{2}$/;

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
    .replace(HOST, (host) => (TICKER.test(host) ? host : correct(host)))
    .replace(ADDRESS, correct);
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
