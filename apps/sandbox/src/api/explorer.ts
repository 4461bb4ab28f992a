import { readFileSync } from 'node:fs';

const ENTITIES: Record<string, string> = { '&': '&amp;', '<': '&lt;' };

/** A page for trying operations, complete in itself: it works without a network. */
export function createExplorer(definition: string): string {
  const page = readFileSync(new URL('explorer.html', import.meta.url), 'utf8');
  const schema = definition.replace(/[&<]/g, (sign) => ENTITIES[sign] ?? sign);
  return page.replace('%SCHEMA%', () => schema);
}
