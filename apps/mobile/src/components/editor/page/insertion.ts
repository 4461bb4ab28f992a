import type { Delta } from 'quill/core';

export interface Insertion {
  start: number;
  text: string;
}

/** The text inserted by a change: a letter, a composed word or pasted text. */
export const readInsertion = ({ ops }: Delta): Insertion | undefined => {
  const text = ops.map(({ insert }) => (typeof insert === 'string' ? insert : '')).join('');
  const [first] = ops;
  return text ? { start: typeof first?.retain === 'number' ? first.retain : 0, text } : undefined;
};
