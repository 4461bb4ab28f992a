import type { ServerResponse } from 'node:http';
import { type Route, sendHtml, sendText } from '../http/router.ts';
import { escapeHtml, renderPage } from '../pages/template.ts';
import { SAMPLES } from './samples.ts';
import { TEMPLATE, TEMPLATE_COLUMNS } from './template.ts';

const TEMPLATE_PAGE = '/csv-template';
const TEMPLATE_FILE = `${TEMPLATE_PAGE}/transactions.csv`;
const SAMPLES_PAGE = '/sandbox/statements';

/**
 * Where decimals have a comma, Excel expects semicolons between the columns, unless the first line
 * names another separator.
 */
const TEMPLATE_TABLE = `sep=,\n${TEMPLATE}\n`;

/** The template for imports, and files for trying them. */
export function createStatementPages(): Route[] {
  return [
    ['GET', TEMPLATE_PAGE, (_, response) => sendHtml(response, 200, renderTemplate())],
    [
      'GET',
      TEMPLATE_FILE,
      (_, response) => sendFile(response, TEMPLATE_FILE, Buffer.from(TEMPLATE_TABLE)),
    ],
    ['GET', SAMPLES_PAGE, (_, response) => sendHtml(response, 200, renderSamples())],
    [
      'GET',
      `${SAMPLES_PAGE}/*`,
      (_, response, path) => {
        const sample = SAMPLES.find(({ name }) => path === `${SAMPLES_PAGE}/${name}`);
        return sample
          ? sendFile(response, sample.name, sample.content())
          : sendText(response, 404, `There is no statement at ${path}.`);
      },
    ],
  ];
}

function sendFile(response: ServerResponse, path: string, content: Buffer) {
  const name = path.split('/').at(-1) ?? '';
  response
    .writeHead(200, {
      'content-disposition': `attachment; filename="${name}"`,
      'content-type': name.endsWith('.pdf') ? 'application/pdf' : 'text/csv; charset=utf-8',
      'x-content-type-options': 'nosniff',
    })
    .end(content);
}

function renderTemplate(): string {
  const columns = TEMPLATE_COLUMNS.map(
    ([column, meaning, example]) =>
      `<p><strong>${column}</strong>${example && ` <code>${escapeHtml(example)}</code>`}<br>
<small>${escapeHtml(meaning)}</small></p>`,
  );
  return renderPage(
    'CSV template',
    `<h1>Many transactions at once</h1>
<p>Fill in one line for each transaction, with any spreadsheet. Then save the table as CSV and choose it in the application.</p>
<p><a href="${TEMPLATE_FILE}" download>Download the template</a></p>
<h2>The columns</h2>
${columns.join('\n')}`,
  );
}

function renderSamples(): string {
  const samples = SAMPLES.map(
    ({ about, name }) =>
      `<p><a href="${SAMPLES_PAGE}/${name}" download>${name}</a><br><small>${escapeHtml(about)}</small></p>`,
  );
  return renderPage(
    'Statements',
    `<h1>Statements</h1>
<p>Files to try the import with: save some of them and choose them in the application. The <a href="${TEMPLATE_PAGE}">template</a> is for files of your own.</p>
${samples.join('\n')}`,
  );
}
