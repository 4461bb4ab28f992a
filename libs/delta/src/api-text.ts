import type { Delta, Operation } from './delta';
import { getMentionBlotAttributes, getMentionBlotNodeText } from './editor';
import { linkMatcher } from './links';
import { FIELD_SEPARATOR, isMentionType } from './mentions';
import { API_TAG } from './scheme';

/**
 * Converts a text without formats from the API, such as a comment or the description of a profile.
 * Its mentions and links become attributes.
 */
export const parseDeltaFromApi = (text: string): Delta => {
  const ops: Operation[] = [];
  let end = 0;
  for (const { 0: tag, index } of text.matchAll(API_TAG)) {
    const mention = readTag(tag);
    if (!mention) continue;
    ops.push(...getTextOperations(text.slice(end, index)), mention);
    end = index + tag.length;
  }
  return { ops: [...ops, ...getTextOperations(text.slice(end))] };
};

const readTag = (tag: string): Operation | undefined => {
  const [type = '', ...fields] = tag.slice(1, -1).split(/[:|]/);
  const mention = { type, value: fields.join(FIELD_SEPARATOR) };
  return isMentionType(type)
    ? {
        insert: getMentionBlotNodeText(mention),
        attributes: { mention: getMentionBlotAttributes(mention) },
      }
    : undefined;
};

const getTextOperations = (text: string): Operation[] => {
  const ops: Operation[] = [];
  let end = 0;
  for (const { index, lastIndex, url } of linkMatcher.match(text) ?? []) {
    if (index > end) ops.push({ insert: text.slice(end, index) });
    ops.push({ insert: text.slice(index, lastIndex), attributes: { link: url } });
    end = lastIndex;
  }
  return end < text.length ? [...ops, { insert: text.slice(end) }] : ops;
};
