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

/** A place in the text that people see; its end isn't part of it. */
export interface TextRange {
  start: number;
  end: number;
}

interface InputMention extends TextRange {
  /** As the value of the field holds it: `@[anna](anna)`. */
  source: string;
}

/** What a field shows of its value, and where in it there are mentions. */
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
  /** Where in the text that people see the caret stands after it. */
  caret: number;
}

/**
 * The value after somebody has made another text of what the field shows. A mention that was changed
 * is text from then on. Where the same letters stand side by side, the caret tells which were meant.
 */
export const editInputText = (value: string, text: string, caret = Infinity): Edit => {
  const former = readInputText(value);
  const likely = findSame(former.text, text, caret);
  const most = findSame(former.text, text);
  // Fields tell late of a caret that has moved.
  const { start, rest } = likely.start + likely.rest < most.start + most.rest ? most : likely;
  const replaced = { start, end: former.text.length - rest };
  return {
    value: writeInputText({ text, mentions: moveMentions(former, replaced, text.length) }),
    caret: text.length - rest,
  };
};

/** How many letters two texts have in common at their beginnings, up to a limit, and at their ends. */
const findSame = (one: string, other: string, limit = Infinity) => {
  const shorter = Math.min(one.length, other.length);
  let start = 0;
  while (start < Math.min(shorter, limit) && one[start] === other[start]) start++;
  let rest = 0;
  while (rest < shorter - start && one.at(-rest - 1) === other.at(-rest - 1)) rest++;
  return { start, rest };
};

/** Those that an edit has left whole, where they stand in a text of that length. */
const moveMentions = ({ text, mentions }: InputText, replaced: TextRange, length: number) =>
  mentions.flatMap((mention) => {
    if (mention.end <= replaced.start) return [mention];
    if (mention.start < replaced.end) return [];
    const distance = length - text.length;
    return [{ ...mention, start: mention.start + distance, end: mention.end + distance }];
  });

/** An edit, and what a text field has to do for it. */
interface Insertion extends Edit {
  replaced: TextRange;
  inserted: string;
}

/**
 * How much of a typed word a chosen mention takes the place of. Letters behind the keyword belong to it
 * if the name goes on like that. Others stood there before, or were typed after the choice.
 */
export const countReplaced = (word: string, keyword: string, shown: string) => {
  const isInName = shown.toLowerCase().includes(word.slice(1).toLowerCase());
  return isInName ? word.length : Math.min(word.length, 1 + keyword.length);
};

/** Puts a mention and a blank in the place of a typed word. */
export const insertMention = (
  value: string,
  { start, end: typedEnd, keyword }: TypedMention,
  mention: { type: MentionType; value: string },
): Insertion => {
  const former = readInputText(value);
  const shown = getMentionText(mention) ?? '';
  const wordEnd = start + countReplaced(former.text.slice(start, typedEnd), keyword, shown);
  // A blank that is there already is enough.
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

/** A mention that somebody is writing. */
export interface TypedMention extends TextRange {
  type: MentionType;
  /** What follows the trigger, up to the caret. */
  keyword: string;
}

const TYPED_WORD = /(?:^|[^\p{L}\p{M}\p{N}_])([@#$])([^\s@#$]*)$/u;
const WORD_REST = /^[\p{L}\p{M}\p{N}_]*/u;
const AMOUNT = /^[\d.,]+$/;

/** The mention at the caret, if there is one that isn't finished. */
export const findTypedMention = (value: string, caret: number): TypedMention | undefined => {
  const { text, mentions } = readInputText(value);
  const [, key, keyword = ''] = TYPED_WORD.exec(text.slice(0, caret)) ?? [];
  const type = MENTION_TYPE_BY_KEY[key as MentionTrigger];
  if (!isMentionType(type)) return undefined;
  // "$500" is a sum of money.
  if (type === MentionType.SECURITY && AMOUNT.test(keyword)) return undefined;
  // "#gold," is done, while names and tickers have full stops of their own.
  if (type === MentionType.HASHTAG && keyword && !getIsHashtagValid(keyword)) return undefined;
  const start = caret - keyword.length - MENTION_KEY_BY_TYPE[type].length;
  if (mentions.some((mention) => mention.start <= start && start < mention.end)) return undefined;
  const rest = WORD_REST.exec(text.slice(caret))?.[0] ?? '';
  return { type, keyword, start, end: caret + rest.length };
};

const HASHTAG = /(^|[^\p{L}\p{M}\p{N}_])#([\p{L}\p{M}\p{N}_]+)/gu;

/** Every hashtag in a text without formats. */
export const findHashtags = (text: string) =>
  Array.from(text.matchAll(HASHTAG), ({ 0: match, 1: before = '', 2: name = '', index }) => ({
    type: MentionType.HASHTAG,
    name,
    start: index + before.length,
    end: index + match.length,
  }));
