import { isObject } from '@korvane/utils';
import { type Attributes, type Delta, NEW_LINE } from './delta';
import { correctLabels } from './link-labels';
import { FIELD_SEPARATOR, getMentionText, type Mention } from './mentions';
import { getMentionObjDataFromScheme } from './scheme';

export interface Run {
  /** The visible text, of which the characters are counted. */
  text: string;
  attributes?: Attributes | null;
  mention?: Mention;
}

export interface Line {
  runs: Run[];
  attributes?: Attributes | null;
}

/** Splits a delta into lines. After the last line break there is a line only if there is text. */
export const getLines = ({ ops }: Delta): Line[] => {
  const lines: Line[] = [];
  let runs: Run[] = [];
  for (const { insert, attributes } of correctLabels(ops)) {
    const mention = attributes ? readMention(attributes.mention) : undefined;
    let start = 0;
    for (let end = insert.indexOf(NEW_LINE); end >= 0; end = insert.indexOf(NEW_LINE, start)) {
      if (end > start) runs.push(toRun(insert.slice(start, end), attributes, mention));
      lines.push({ runs, attributes });
      runs = [];
      start = end + 1;
    }
    if (start < insert.length) runs.push(toRun(insert.slice(start), attributes, mention));
  }
  if (runs.length > 0) lines.push({ runs });
  return lines;
};

/** Removes blank lines at the end, which would be shown as a gap below the text. */
export const dropBlankEnd = (lines: readonly Line[]): Line[] =>
  lines.slice(
    0,
    lines.findLastIndex(({ runs }) => runs.some(({ text }) => text.trim() !== '')) + 1,
  );

/** Shows a mention with the name in its value, because its text could name something else. */
const toRun = (text: string, attributes: Run['attributes'], mention?: Mention): Run =>
  mention ? { text: getMentionText(mention) ?? text, attributes, mention } : { text, attributes };

/**
 * Returns a mention if it is valid. Users see its `value`, and its `scheme` decides what a press
 * opens, so both must name the same.
 */
export const readMention = (value: unknown): Mention | undefined => {
  if (!isObject(value)) return undefined;
  const { scheme, type, value: name } = value;
  if (typeof scheme !== 'string' || typeof name !== 'string' || typeof type !== 'string') {
    return undefined;
  }
  const target = getMentionObjDataFromScheme(scheme);
  const targetName = Object.values(target.props).join(FIELD_SEPARATOR);
  return target.type === type && targetName === name ? { scheme, type, value: name } : undefined;
};
