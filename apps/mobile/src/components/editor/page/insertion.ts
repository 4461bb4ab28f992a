import type { Delta } from 'quill/core';

export interface Insertion {
  start: number;
  text: string;
}

/** What a change has written: a letter, a word that was composed, or what came from the clipboard. */
export const readInsertion = ({ ops }: Delta): Insertion | undefined => {
  const text = ops.map(({ insert }) => (typeof insert === 'string' ? insert : '')).join('');
  const [first] = ops;
  return text ? { start: typeof first?.retain === 'number' ? first.retain : 0, text } : undefined;
};
