import {
  getIsHashtagValid,
  getMentionText,
  isMentionType,
  MENTION_KEY_BY_TYPE,
  MENTION_TYPE_BY_KEY,
  type MentionTrigger,
  MentionType,
} from './mentions';
import { escapeText, getMentionInputSchemeString, INPUT_MENTION, unescapeText } from './scheme';

/** A range in the visible text. The character at `end` isn't part of it. */
export interface TextRange {
  start: number;
  end: number;
}

interface InputMention extends TextRange {
  /** The mention in the value of the field, such as `@[anna](anna)`. */
  source: string;
}

/** The visible text of a field, and the mentions in it. */
export interface InputText {
  text: string;
  mentions: InputMention[];
}

export const readInputText = (value: string): InputText => {
  const mentions: InputMention[] = [];
  let text = '';
  let end = 0;
  for (const { 0: source, 1: key, 2: name = '', index } of value.matchAll(INPUT_MENTION)) {
    const type = MENTION_TYPE_BY_KEY[key as MentionTrigger];
    text += unescapeText(value.slice(end, index));
    const start = text.length;
    text += getMentionText({ type, value: name });
    mentions.push({ source, start, end: text.length });
    end = index + source.length;
  }
  return { text: text + unescapeText(value.slice(end)), mentions };
};

const writeInputText = ({ text, mentions }: InputText): string => {
  let value = '';
  let end = 0;
  for (const mention of mentions) {
    value += escapeText(text.slice(end, mention.start)) + mention.source;
    end = mention.end;
  }
  return value + escapeText(text.slice(end));
};

interface Edit {
  value: string;
  /** The position of the caret in the visible text after the edit. */
  caret: number;
}

/**
 * Returns the new value of a field after the user has changed its visible text. A changed mention
 * becomes plain text. If equal characters stand side by side, the caret decides which of them were
 * edited.
 */
export const editInputText = (value: string, text: string, caret = Infinity): Edit => {
  const former = readInputText(value);
  const atCaret = findSame(former.text, text, caret);
  const longest = findSame(former.text, text);
  // The caret may be outdated, because fields report its moves late.
  const isOutdated = atCaret.start + atCaret.rest < longest.start + longest.rest;
  const { start, rest } = isOutdated ? longest : atCaret;
  const replaced = { start, end: former.text.length - rest };
  return {
    value: writeInputText({ text, mentions: moveMentions(former, replaced, text.length) }),
    caret: text.length - rest,
  };
};

/** Counts the equal characters at the start of two texts, up to a limit, and at their end. */
const findSame = (one: string, other: string, limit = Infinity) => {
  const shorter = Math.min(one.length, other.length);
  let start = 0;
  while (start < Math.min(shorter, limit) && one[start] === other[start]) start++;
  let rest = 0;
  while (rest < shorter - start && one.at(-rest - 1) === other.at(-rest - 1)) rest++;
  return { start, rest };
};

/** Moves the mentions after an edit to their new positions, and drops those that it has changed. */
const moveMentions = ({ text, mentions }: InputText, replaced: TextRange, length: number) =>
  mentions.flatMap((mention) => {
    if (mention.end <= replaced.start) return [mention];
    if (mention.start < replaced.end) return [];
    const distance = length - text.length;
    return [{ ...mention, start: mention.start + distance, end: mention.end + distance }];
  });

/** An edit, and the change that it makes in the visible text. */
interface Insertion extends Edit {
  replaced: TextRange;
  inserted: string;
}

/**
 * Counts the characters of a typed word that a chosen mention replaces. Characters after the
 * keyword are replaced only if they are part of the mention's name. Others were there before, or
 * were typed after the choice.
 */
export const countReplaced = (word: string, keyword: string, shown: string) => {
  const isInName = shown.toLowerCase().includes(word.slice(1).toLowerCase());
  return isInName ? word.length : Math.min(word.length, 1 + keyword.length);
};

/** Replaces a typed word by a mention and a space. */
export const insertMention = (
  value: string,
  { start, end: typedEnd, keyword }: TypedMention,
  mention: { type: MentionType; value: string },
): Insertion => {
  const former = readInputText(value);
  const shown = getMentionText(mention) ?? '';
  const wordEnd = start + countReplaced(former.text.slice(start, typedEnd), keyword, shown);
  // Replaces an existing space, so that there aren't two.
  const end = wordEnd + Number(former.text[wordEnd] === ' ');
  const inserted = `${shown} `;
  const text = former.text.slice(0, start) + inserted + former.text.slice(end);
  const mentions = moveMentions(former, { start, end }, text.length);
  const source = getMentionInputSchemeString(mention.type, mention.value);
  mentions.push({ source, start, end: start + shown.length });
  mentions.sort((one, other) => one.start - other.start);
  return {
    value: writeInputText({ text, mentions }),
    caret: start + inserted.length,
    replaced: { start, end },
    inserted,
  };
};

/** An unfinished mention that the user is typing. */
export interface TypedMention extends TextRange {
  type: MentionType;
  /** The text between the trigger and the caret. */
  keyword: string;
}

const TYPED_WORD = /(?:^|[^\p{L}\p{M}\p{N}_])([@#$])([^\s@#$]*)$/u;
const WORD_REST = /^[\p{L}\p{M}\p{N}_]*/u;
const AMOUNT = /^(?!\d+$)[\d.,]\P{L}*$/u;
const NUMBER = /^\d+$/;

/** Finds an unfinished mention at the caret. */
export const findTypedMention = (value: string, caret: number): TypedMention | undefined => {
  const { text, mentions } = readInputText(value);
  const [, key, keyword = ''] = TYPED_WORD.exec(text.slice(0, caret)) ?? [];
  const type = MENTION_TYPE_BY_KEY[key as MentionTrigger];
  if (!isMentionType(type)) return undefined;
  const [wordEnd = ''] = /^\S*/.exec(text.slice(caret)) ?? [];
  // "$1,500" and "$500." are amounts of money. "$7203" can also be an instrument's number.
  if (type === MentionType.SECURITY && AMOUNT.test(keyword + wordEnd)) return undefined;
  // A comma or dot ends a hashtag, but not a user name or ticker, which can contain dots.
  if (type === MentionType.HASHTAG && keyword && !getIsHashtagValid(keyword)) return undefined;
  const start = caret - keyword.length - MENTION_KEY_BY_TYPE[type].length;
  if (mentions.some((mention) => mention.start <= start && start < mention.end)) return undefined;
  const rest = WORD_REST.exec(text.slice(caret))?.[0] ?? '';
  return { type, keyword, start, end: caret + rest.length };
};

/**
 * Whether the word may be an amount of money, such as "$500". The return key must not replace it by
 * an instrument that the user hasn't selected.
 */
export const isMaybeAmount = (type: MentionType, keyword: string) =>
  type === MentionType.SECURITY && NUMBER.test(keyword);

const HASHTAG = /(^|[^\p{L}\p{M}\p{N}_])#([\p{L}\p{M}\p{N}_]+)/gu;

/** Finds all hashtags in a text without formats. */
export const findHashtags = (text: string) =>
  Array.from(text.matchAll(HASHTAG), ({ 0: match, 1: before = '', 2: name = '', index }) => ({
    type: MentionType.HASHTAG,
    name,
    start: index + before.length,
    end: index + match.length,
  }));
