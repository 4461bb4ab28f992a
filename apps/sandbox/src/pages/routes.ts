/*
 * Turns the Markdown files below `texts/` into HTML pages and their routes. The files are read and
 * rendered once, when the routes are created, and each request gets the finished page.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { type Route, sendHtml } from '../http/router.ts';
import { escapeHtml, renderPage } from './template.ts';

const TEXTS = fileURLToPath(new URL('texts/', import.meta.url));

/** The pages to which the application links. The name of each file is the path of its page. */
export function createPages(): Route[] {
  return readdirSync(TEXTS, { recursive: true })
    .map(String)
    .filter((file) => file.endsWith('.md'))
    .flatMap((file): Route[] => {
      // On Windows, the names of nested files contain backslashes, which an address can't use.
      const address = `/${file.replace(/\.md$/, '').replaceAll('\\', '/')}`;
      const page = renderText(readFileSync(TEXTS + file, 'utf8'));
      return [address, `${address}/`].map((path) => [
        'GET',
        path,
        (_, response) => sendHtml(response, 200, page),
      ]);
    });
}

/** Renders headings, paragraphs and code. */
function renderText(text: string): string {
  const [title = '', ...paragraphs] = text.trim().split(/\n\n+/);
  const content = [title, ...paragraphs].map((paragraph) => {
    // A paragraph that starts with `## ` gives two marks and becomes an `h2`; one without marks
    // becomes a `p`.
    const [, marks = '', words = ''] = paragraph.match(/^(#*) ?(.*)$/s) ?? [];
    const tag = marks ? `h${marks.length}` : 'p';
    // Escaping has to come first, or the code elements added here would be escaped too.
    return `<${tag}>${escapeHtml(words).replace(/`(.+?)`/g, '<code>$1</code>')}</${tag}>`;
  });
  return renderPage(title.replace('# ', ''), content.join('\n'));
}
