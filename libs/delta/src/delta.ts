import { isObject } from '@korvane/utils';
import type { Mention } from './mentions';

/** Rich text as it is stored: texts in their order, each with its formats. */
export interface Delta {
  ops: Operation[];
}

export interface Operation {
  insert: string;
  attributes?: Attributes | null;
}

/** Other people send these, so none is what it should be before it has been looked at. */
export type Attributes = { [Name in keyof KnownAttributes]?: unknown };

/** The formats of a line stand on the line break that ends it. */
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

/** What the editor holds before anything is written. */
export const createDelta = (): Delta => ({ ops: [{ insert: NEW_LINE }] });

/** The delta of a text that was written without formats. */
export const tryTextToDelta = (text: string): Delta => {
  if (typeof text !== 'string') throw new TypeError('Only a text becomes a delta');
  return { ops: [{ insert: `${text.replace(/\r\n?/g, NEW_LINE)}${NEW_LINE}` }] };
};

/** Posts from before rich text have nothing but their plain description. */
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
