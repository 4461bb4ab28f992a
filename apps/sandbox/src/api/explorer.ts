import { readFileSync } from 'node:fs';
import { escapeHtml } from '../pages/template.ts';

/** A page for trying operations. It loads nothing from other servers, so it works offline. */
export function createExplorer(definition: string): string {
  const page = readFileSync(new URL('explorer.html', import.meta.url), 'utf8');
  return page.replace('%SCHEMA%', () => escapeHtml(definition));
}
