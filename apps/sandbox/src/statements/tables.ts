import Papa from 'papaparse';
import {
  AMOUNTS,
  type Amount,
  type Line,
  type Meaning,
  NO_STATEMENT,
  type Statement,
  UnreadableStatement,
} from './activity.ts';
import { type Heading, readHeading } from './words.ts';

const SEPARATORS = [';', ',', '\t', '|'];
/** More transactions than a statement can reasonably contain. */
const MOST_LINES = 50_000;
/** Some exports begin with lines about the account. */
const MOST_LINES_ABOVE = 30;
/** Texts for empty cells. */
const NOTHING = /^([-–—]+|n\/?a)$/i;

/** Reads a table of transactions in the form of the template or of the usual exports. */
export function readStatementTable(content: Buffer): Statement {
  const text = decode(content);
  for (const separator of SEPARATORS) {
    const start = parse(text, separator, MOST_LINES_ABOVE);
    const head = start.findIndex((cells) => isHead(cells.map(readHeading)));
    const headings = start[head];
    if (headings) {
      const columns = headings.map(readHeading);
      const rows = parse(text, separator, MOST_LINES + 1).map((cells, index) => ({
        cells,
        number: index + 1,
      }));
      if (rows.length > MOST_LINES) {
        throw new UnreadableStatement(
          `At most ${MOST_LINES.toLocaleString('en')} lines can be read. Please split the file.`,
        );
      }
      return {
        broker: '',
        lines: rows
          .slice(head + 1)
          .filter(({ cells }) => cells.some((cell) => cell.trim()))
          .map(({ cells, number }) => toLine(cells, columns, number)),
        // With commas between the columns, numbers use decimal points, unless they are quoted.
        usualDecimalSign: separator === ',' && !/\d,\d{3}"/.test(text) ? '.' : undefined,
      };
    }
  }
  throw new UnreadableStatement(NO_STATEMENT);
}

/** Decodes UTF-8, UTF-16 of spreadsheets and the Windows code page of old programs. */
function decode(content: Buffer): string {
  const [first, second] = content;
  if (first === 0xff && second === 0xfe) {
    return new TextDecoder('utf-16le').decode(content);
  }
  if (first === 0xfe && second === 0xff) {
    return new TextDecoder('utf-16be').decode(content);
  }
  try {
    return new TextDecoder('utf-8', { fatal: true }).decode(content);
  } catch {
    return new TextDecoder('windows-1252').decode(content);
  }
}

function parse(text: string, delimiter: string, preview: number): string[][] {
  const options = { delimiter, preview };
  const { data, errors } = Papa.parse<string[]>(text, options);
  if (!errors.some(({ type }) => type === 'Quotes')) {
    return data;
  }
  // Parses the lines without quotes first, because an unescaped quote in a name would join lines.
  return Papa.parse<string[]>(text, { ...options, fastMode: true }).data.map((cells) =>
    cells.map((cell) => cell.replace(/^"(.*)"$/, '$1')),
  );
}

function isHead(columns: Heading[]): boolean {
  const has = (meaning: Meaning) => columns.some((column) => column.meaning === meaning);
  return (
    has('date') && has('type') && (has('isin') || has('symbol')) && (has('shares') || has('total'))
  );
}

/**
 * Converts cells to a line. Of two columns with the same meaning, the first non-empty one is used.
 */
function toLine(cells: string[], columns: Heading[], number: number): Line {
  const line: Line = { place: `Line ${number}` };
  const units: Partial<Record<Amount, string>> = {};
  columns.forEach(({ currencyOf, isGross, meaning, unit }, index) => {
    // Some exports mark texts for spreadsheets in this way.
    const cell = cells[index]
      ?.trim()
      .replace(/^="(.*)"$/, '$1')
      .replace(NOTHING, '');
    if (currencyOf) {
      units[currencyOf] ??= cell;
    } else if (meaning && cell && !line[meaning]) {
      line[meaning] = unit ? `${cell} ${unit}` : cell;
      line.isGross ||= isGross;
    }
  });
  for (const amount of AMOUNTS) {
    if (line[amount] && units[amount]) {
      line[amount] += ` ${units[amount]}`;
    }
  }
  return line;
}
