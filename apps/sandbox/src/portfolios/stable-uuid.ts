import { createHash } from 'node:crypto';

/** The same parts give the same identifier, so that links still work after a reset. */
export function stableUuid(...parts: string[]): string {
  const hash = createHash('sha256').update(parts.join('/')).digest('hex');
  return hash.replace(/^(.{8})(.{4}).(.{3}).(.{3})(.{12}).*$/, '$1-$2-4$3-8$4-$5');
}
