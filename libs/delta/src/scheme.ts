import {
  FIELD_SEPARATOR,
  getMentionProperties,
  isMentionType,
  MENTION_KEY_BY_TYPE,
  MENTION_TYPE_BY_KEY,
  MENTIONS_KEYS,
  type MentionProperties,
  type MentionTrigger,
  MentionType,
} from './mentions';

/** A search instead of a mention: it reads as its text and leads nowhere. */
export const CustomMentionType = { SEARCH: 'search' } as const;
export type CustomMentionType = (typeof CustomMentionType)[keyof typeof CustomMentionType];

type SearchProperties = { type: CustomMentionType; props: { search: string } };

export type MentionData = MentionProperties | SearchProperties;

export type MentionObjectData = MentionData & {
  /** The trigger; empty for what has none. */
  mention: MentionTrigger | '';
};

const TYPES = Object.values(MentionType).join('|');

/** As texts are stored: `<profile:investor42>`. */
export const replaceMentionRegExp = new RegExp(`<(?:${TYPES})+:+[^.+>]*>`, 'gi');
export const API_TAG = new RegExp(`<(?:${TYPES})+:(?: |[^\\s>])+>`, 'gi');

/** As an input field holds them: `@[investor42](investor42)`. Names may have brackets of their own. */
export const INPUT_MENTION = /([@$#])\[([^\n]{1,200}?)\]\(\2\)/g;

export const mentionKeyRegExp = new RegExp(`[${MENTIONS_KEYS.join('')}]`, 'gi');

/**
 * Written text may look like a mention. This character behind its first one escapes it: it has no
 * width, and fields leave it out.
 */
const ESCAPE = '\u2060';
const ESCAPED = new RegExp(`([${MENTIONS_KEYS.join('')}<])${ESCAPE}`, 'g');
const INPUT_START = new RegExp(`[${MENTIONS_KEYS.join('')}](?=\\[)`, 'g');
const TAG_START = new RegExp(`<(?=(?:${TYPES})+:)`, 'gi');

const escapeInputMentions = (text: string) => text.replace(INPUT_START, `$&${ESCAPE}`);

/** Text without mentions as the value of an input field holds it. */
export const escapeText = (text: string): string =>
  escapeInputMentions(text).replace(TAG_START, `$&${ESCAPE}`);

export const unescapeText = (text: string): string => text.replace(ESCAPED, '$1');

/** What looks like markup and is none of ours. */
const FOREIGN_TAG = /<\S*>/g;

const TAG_END = /[<>]/g;
const SEPARATORS = /[:|]/;

export const getMentionInputSchemeString = (type: string, value: string): string =>
  isMentionType(type) ? `${MENTION_KEY_BY_TYPE[type]}[${value}](${value})` : value;

/** From the form of an input field to the one that is stored, where only tags need an escape. */
export const parseTextToApi = (text: string): string =>
  text
    .replace(
      INPUT_MENTION,
      (_, key: MentionTrigger, name: string) =>
        `<${MENTION_TYPE_BY_KEY[key]}${FIELD_SEPARATOR}${name}>`,
    )
    .replace(ESCAPED, (escaped, key: string) => (key === '<' ? escaped : key))
    .replace(FOREIGN_TAG, (tag) => (namesType(tag) ? tag : ''));

/** From the stored form to the one of an input field. */
export const parseTextFromApi = (text: string): string =>
  replaceTags(escapeInputMentions(text), getMentionInputSchemeString);

/** From the stored form to what people read, in one line or in a notice. */
export const parseTextFromApiWithMentions = (text?: string | null): string =>
  replaceTags(text ?? '', (type, value) => {
    const ticker = type === MentionType.SECURITY && value.split(FIELD_SEPARATOR, 1)[0];
    return `${getTrigger(type)}${ticker || value}`;
  });

const replaceTags = (text: string, replace: (type: string, value: string) => string) =>
  text.replace(API_TAG, (tag) => {
    if (!namesType(tag)) return '';
    const content = tag.replace(TAG_END, '');
    const end = content.indexOf(FIELD_SEPARATOR);
    return replace(content.slice(0, end), content.slice(end + 1));
  });

const namesType = (tag: string) => Object.values(MentionType).some((type) => tag.includes(type));

export const getObjectFromProperties = (type: string, fields: readonly string[]): MentionData =>
  type === CustomMentionType.SEARCH
    ? { type, props: { search: fields[0] ?? '' } }
    : getMentionProperties(type, fields);

/** What the scheme of a mention in rich text says: `#economy`, or a tag as texts are stored with. */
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

export const defaultMentionReplacer: Replacer = (type, [first = '']) =>
  `${isMentionType(type) ? MENTION_KEY_BY_TYPE[type] : ''}${first}`;

/** A stored text with something else in the place of each mention. */
export const replaceMention = (text: string, replacer: Replacer = defaultMentionReplacer): string =>
  text.replace(replaceMentionRegExp, (tag) => {
    const [type = '', ...fields] = tag.replace(TAG_END, '').split(SEPARATORS);
    return replacer(type, fields, tag);
  });
