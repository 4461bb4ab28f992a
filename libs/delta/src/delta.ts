import { isObject } from '@korvane/utils';
import type { Mention } from './mentions';

/** Rich text as the API stores it: a list of texts, each with its formats. */
export interface Delta {
  ops: Operation[];
}

export interface Operation {
  insert: string;
  attributes?: Attributes | null;
}

/** Of type `unknown`, because other users send them: check each value before using it. */
export type Attributes = { [Name in keyof KnownAttributes]?: unknown };

/** The formats of a line are attributes of the line break at its end. */
interface KnownAttributes {
  bold: boolean;
  italic: boolean;
  color: string;
  link: string;
  mention: Mention;
  list: ListAttributeValue;
  indent: number;
}

export const OPS_FIELD = 'ops';
export const INSERT_FIELD = 'insert';
export const ATTRIBUTES_KEY = 'attributes';

export const TextAttribute = { BOLD: 'bold', ITALIC: 'italic', COLOR: 'color' } as const;
export type TextAttribute = (typeof TextAttribute)[keyof typeof TextAttribute];
export const TEXT_ATTRIBUTES: readonly TextAttribute[] = Object.values(TextAttribute);

export const HYPER_LINK_ATTRIBUTE = 'link';
export const MENTION_ATTRIBUTE = 'mention';
export const LIST_ATTRIBUTE = 'list';
export const INDENT_ATTRIBUTE = 'indent';

export const ListAttributeValue = { bullet: 'bullet' } as const;
export type ListAttributeValue = (typeof ListAttributeValue)[keyof typeof ListAttributeValue];

export const NEW_LINE = '\n';
export const WHITE_SPACE = ' ';

export const isDeltaValid = (value: unknown): value is Delta =>
  isObject(value) && Array.isArray(value.ops) && value.ops.every(isOperation);

const isOperation = (value: unknown): value is Operation =>
  isObject(value) &&
  typeof value.insert === 'string' &&
  (value.attributes === undefined || typeof value.attributes === 'object');

/** The delta of an empty editor. */
export const createDelta = (): Delta => ({ ops: [{ insert: NEW_LINE }] });

/** Converts a text without formats. */
export const tryTextToDelta = (text: string): Delta => {
  if (typeof text !== 'string') throw new TypeError('Only a text can be converted to a delta');
  return { ops: [{ insert: `${text.replace(/\r\n?/g, NEW_LINE)}${NEW_LINE}` }] };
};

/** Uses the plain description of older posts, which have no valid delta. */
export const getValidDelta = (delta: unknown, description?: string | null): Delta => {
  if (isDeltaValid(delta)) return delta;
  return description ? tryTextToDelta(description) : createDelta();
};

export const trimStartDelta = (delta: Delta): Delta => {
  const first = delta.ops.findIndex(isVisible);
  const visible = delta.ops[first];
  if (!visible) return createDelta();
  return {
    ops: [{ ...visible, insert: visible.insert.trimStart() }, ...delta.ops.slice(first + 1)],
  };
};

export const hasNotEmptyContent = (delta: Delta): boolean => delta.ops.some(isVisible);

const isVisible = ({ insert }: Operation) => insert.trim() !== '';

export const isDeltaHyperlink = ({ attributes }: Operation): boolean =>
  Boolean(attributes?.[HYPER_LINK_ATTRIBUTE]);
