import { createHash } from 'node:crypto';

/** Share codes that are the same after each start. */
export function codeOf(...words: string[]): string {
  return createHash('sha256').update(words.join('/')).digest('hex').slice(0, 10);
}
