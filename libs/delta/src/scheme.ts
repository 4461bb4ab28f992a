import {
  FIELD_SEPARATOR,
  getMentionProperties,
  getMentionText,
  isMentionType,
  MENTION_KEY_BY_TYPE,
  MENTION_TYPE_BY_KEY,
  MENTIONS_KEYS,
  type MentionProperties,
  type MentionTrigger,
  MentionType,
} from './mentions';

/** Marks a search term, which is shown as plain text. */
export const CustomMentionType = { SEARCH: 'search' } as const;
export type CustomMentionType = (typeof CustomMentionType)[keyof typeof CustomMentionType];

type SearchProperties = { type: CustomMentionType; props: { search: string } };

export type MentionData = MentionProperties | SearchProperties;

export type MentionObjectData = MentionData & {
  /** The trigger, or an empty text for a type without one. */
  mention: MentionTrigger | '';
};

const TYPES = Object.values(MentionType).join('|');

/** A mention in a stored text, such as `<profile:investor42>`. */
export const replaceMentionRegExp = new RegExp(`<(?:${TYPES})+:+[^.+>]*>`, 'gi');
export const API_TAG = new RegExp(`<(?:${TYPES})+:(?: |[^\\s>])+>`, 'gi');

/**
 * A mention in the value of a field, such as `@[investor42](investor42)`. Names may contain
 * brackets.
 */
export const INPUT_MENTION = /([@$#])\[([^\n]{1,200}?)\]\(\2\)/g;

export const mentionKeyRegExp = new RegExp(`[${MENTIONS_KEYS.join('')}]`, 'gi');

/**
 * Escapes typed text that looks like a mention. This invisible character follows the first one, and
 * is removed again for the visible text.
 */
const ESCAPE = '\u2060';
const ESCAPED = new RegExp(`([${MENTIONS_KEYS.join('')}<])${ESCAPE}`, 'g');
const INPUT_START = new RegExp(`[${MENTIONS_KEYS.join('')}](?=\\[)`, 'g');
const TAG_START = new RegExp(`<(?=(?:${TYPES})+:)`, 'gi');

const escapeInputMentions = (text: string) => text.replace(INPUT_START, `$&${ESCAPE}`);

/** Escapes a text without mentions for the value of a field. */
export const escapeText = (text: string): string =>
  escapeInputMentions(text).replace(TAG_START, `$&${ESCAPE}`);

export const unescapeText = (text: string): string => text.replace(ESCAPED, '$1');

const TAG_END = /[<>]/g;
const SEPARATORS = /[:|]/;

export const getMentionInputSchemeString = (type: string, value: string): string =>
  isMentionType(type) ? `${MENTION_KEY_BY_TYPE[type]}[${value}](${value})` : value;

/**
 * Converts the value of a field to the text that is stored. There, only tags need to be escaped.
 */
export const parseTextToApi = (text: string): string =>
  text
    .replace(
      INPUT_MENTION,
      (_, key: MentionTrigger, name: string) =>
        `<${MENTION_TYPE_BY_KEY[key]}${FIELD_SEPARATOR}${name}>`,
    )
    .replace(ESCAPED, (escaped, key: string) => (key === '<' ? escaped : key));

/** Converts a stored text to the value of a field. */
export const parseTextFromApi = (text: string): string =>
  replaceTags(escapeInputMentions(text), getMentionInputSchemeString);

/** Converts a stored text to the text that users read, for previews and notifications. */
export const parseTextFromApiWithMentions = (text?: string | null): string =>
  replaceTags(text ?? '', (type, value) => getMentionText({ type, value }) ?? value);

const replaceTags = (text: string, replace: (type: string, value: string) => string) =>
  text.replace(API_TAG, (tag) => {
    const content = tag.replace(TAG_END, '');
    const end = content.indexOf(FIELD_SEPARATOR);
    const type = content.slice(0, end);
    return isMentionType(type) ? replace(type, content.slice(end + 1)) : tag;
  });

export const getObjectFromProperties = (type: string, fields: readonly string[]): MentionData =>
  type === CustomMentionType.SEARCH
    ? { type, props: { search: fields[0] ?? '' } }
    : getMentionProperties(type, fields);

/**
 * Reads the scheme of a mention in a delta: `#economy`, or a tag such as `<profile:investor42>`.
 */
export const getMentionObjDataFromScheme = (scheme: string): MentionObjectData => {
  if (scheme.startsWith(MENTION_KEY_BY_TYPE.hashtag)) {
    const type = MentionType.HASHTAG;
    return { type, mention: MENTION_KEY_BY_TYPE[type], props: { name: scheme.slice(1) } };
  }
  const [type = '', ...fields] = scheme.replace(TAG_END, '').split(SEPARATORS);
  const data = getObjectFromProperties(type, fields);
  return { ...data, mention: getTrigger(data.type) };
};

const getTrigger = (type: string) => (isMentionType(type) ? MENTION_KEY_BY_TYPE[type] : '');

type Replacer = (type: string, fields: string[], tag: string) => string;

export const defaultMentionReplacer: Replacer = (type, fields) =>
  `${getTrigger(type)}${fields.find(Boolean) ?? ''}`;

/** Replaces each mention in a stored text. */
export const replaceMention = (text: string, replacer: Replacer = defaultMentionReplacer): string =>
  text.replace(replaceMentionRegExp, (tag) => {
    const [type = '', ...fields] = tag.replace(TAG_END, '').split(SEPARATORS);
    return replacer(type, fields, tag);
  });
