/*
 * Converts text with marks to rich text or to the tagged text of comments, and reads mentions,
 * links and plain text back out. toRichText goes line by line and lets toOperations cut each line
 * at its marks, while toTaggedText replaces the same marks in place. Both use toMention, so a
 * mention means the same in both formats.
 */
import type { Market } from '../market/market.ts';
import { createMention, type Mention, shownNameOf } from '../people/mentions.ts';

/**
 * A list of texts with their formats. The formats of a line belong to the line break at its end.
 */
export interface RichText {
  readonly ops: readonly Operation[];
}

interface Operation {
  readonly attributes?: Readonly<Record<string, unknown>>;
  readonly insert: string;
}

type Find = Market['find'];

/** The marks that `texts/text.ts` explains, except lists. */
const MARKS =
  /\*\*(?<bold>.+?)\*\*|\{(?<symbol>\w+)\}|(?<![\p{L}\p{N}&])#(?<tag>[\p{L}\p{N}_]+)|(?<![\p{L}\p{N}])@(?<name>[\w.-]*\w)|(?<link>https?:\/\/\S*[\w/])/gsu;
const BULLET = '- ';

export function toRichText(text: string, find: Find): RichText {
  // The text "- Buy" becomes the insert "Buy" and a line break with the list format. The last line
  // gets a break too, so even an empty text has one operation.
  const ops = text.split('\n').flatMap((line) => {
    const isItem = line.startsWith(BULLET);
    const end = isItem ? { attributes: { list: 'bullet' }, insert: '\n' } : { insert: '\n' };
    return [...toOperations(isItem ? line.slice(BULLET.length) : line, find), end];
  });
  return { ops };
}

function toOperations(line: string, find: Find, formats?: object): Operation[] {
  // Leaves out empty pieces, such as those between two marks side by side.
  const plain = (insert: string) =>
    insert ? [{ insert, ...(formats && { attributes: { ...formats } }) }] : [];
  const ops: Operation[] = [];
  let end = 0;
  // matchAll works on a copy of the pattern, so the nested call for bold text doesn't disturb this
  // loop.
  for (const match of line.matchAll(MARKS)) {
    const { bold, link } = match.groups ?? {};
    ops.push(...plain(line.slice(end, match.index)));
    end = match.index + match[0].length;
    if (bold) {
      // Finds marks inside bold text as well: "**Buy #gold**" gives "Buy " in bold and a bold
      // mention of gold.
      ops.push(...toOperations(bold, find, { bold: true }));
    } else if (link) {
      ops.push({ attributes: { ...formats, link }, insert: link });
    } else {
      const mention = toMention(match.groups ?? {}, find);
      ops.push({ attributes: { ...formats, mention }, insert: wordOf(mention) });
    }
  }
  return [...ops, ...plain(line.slice(end))];
}

/**
 * Expects that bold texts and links are already dealt with, so one of the three names is set.
 */
function toMention({ name, symbol, tag }: Record<string, string>, find: Find): Mention {
  if (tag) {
    return createMention('hashtag', tag);
  }
  return name
    ? createMention('profile', name)
    : createMention('security', `${shownNameOf(find(symbol ?? ''))}:${symbol}`);
}

const KEYS: Record<string, string> = { hashtag: '#', profile: '@', security: '$' };

/**
 * Shows the part before the first colon: a security with the value "Name:ABC" becomes "$Name".
 */
function wordOf({ type, value }: Mention): string {
  return `${KEYS[type]}${value.split(':', 1)}`;
}

/** Converts a rich text to the format of comments: plain text with a tag for each mention. */
export function toTaggedText(text: string, find: Find): string {
  return text.replace(MARKS, (...found) => {
    // With named groups in the pattern, the last argument of the callback is the object that holds
    // them.
    const groups: Record<string, string> = found.at(-1);
    // Comments have no bold, so the asterisks go, but mentions between them are still converted.
    if (groups.bold) {
      return toTaggedText(groups.bold, find);
    }
    const { type, value } = groups.link
      ? { type: '', value: groups.link }
      : toMention(groups, find);
    return type ? `<${type}:${value}>` : value;
  });
}

/**
 * Also drops the line break that toRichText puts after the last line. Null gives an empty text.
 */
export function readPlainText(text: RichText | null): string {
  return (
    text?.ops
      .map(({ insert }) => insert)
      .join('')
      .trimEnd() ?? ''
  );
}

export function mentionsIn(text: RichText): Mention[] {
  return text.ops.flatMap(({ attributes }) => (attributes?.mention as Mention | null) ?? []);
}

/** The names or symbols of one kind of mentions in a rich text. */
export function listMentions(
  text: RichText | null,
  type: 'hashtag' | 'profile' | 'security',
): string[] {
  const found = text ? mentionsIn(text).filter((mention) => mention.type === type) : [];
  // Takes the part after the last colon, which is the symbol of a security and the whole of a
  // value without a colon.
  return [...new Set(found.map(({ value }) => String(value).split(':').at(-1) ?? ''))];
}

/** The hashtags that a tagged text mentions. */
export function listTags(message: string): string[] {
  return [...new Set(Array.from(message.matchAll(/<hashtag:([^>]+)>/g), ([, tag = '']) => tag))];
}

export function listLinks(text: RichText | null): string[] {
  const links = text?.ops.flatMap(({ attributes }) => attributes?.link ?? []) ?? [];
  // isRichText doesn't look into the attributes, so a link may be anything here; only http and
  // https pass.
  return [...new Set(links.map(String))].filter((link) => /^https?:/.test(link));
}

/** Whether the value is a valid rich text. */
export function isRichText(value: unknown): value is RichText {
  // Null attributes pass, because their typeof is "object", and so does an empty list.
  const ops = (value as RichText | null)?.ops;
  return (
    Array.isArray(ops) &&
    ops.every(
      (operation) =>
        typeof operation?.insert === 'string' &&
        ['object', 'undefined'].includes(typeof operation.attributes),
    )
  );
}
