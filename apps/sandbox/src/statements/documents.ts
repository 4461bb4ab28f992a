import { type Line, NO_STATEMENT, type Statement, UnreadableStatement } from './activity.ts';
import { BROKERS } from './brokers.ts';

/** Statements have few pages, so longer documents are refused. */
const MOST_PAGES = 200;

/** Reads a PDF document of a known broker. */
export async function readDocument(content: Buffer): Promise<Statement> {
  const text = await readText(content);
  const broker = BROKERS.find(({ mark }) => mark.test(text));
  if (!broker) {
    throw new UnreadableStatement(NO_STATEMENT);
  }
  const { dayOrder, entry, slug, start, usualDecimalSign } = broker;
  const starts = [...text.matchAll(start)];
  const lines = starts.map(({ groups, index }, position): Line => {
    const known = entry.exec(text.slice(index, starts[position + 1]?.index))?.groups;
    return { place: `Entry ${position + 1}`, ...(known ?? { ...groups, isUnclear: true }) };
  });
  return { broker: slug, dayOrder, lines, usualDecimalSign };
}

async function readText(content: Buffer): Promise<string> {
  // Loaded when it is first needed, because it is the largest package.
  const { extractText, getDocumentProxy } = await import('unpdf');
  try {
    const document = await getDocumentProxy(new Uint8Array(content), { verbosity: 0 });
    if (document.numPages > MOST_PAGES) {
      throw new UnreadableStatement(
        `At most ${MOST_PAGES} pages can be read. Please split the file.`,
      );
    }
    const { text } = await extractText(document, { mergePages: true });
    return text;
  } catch (error) {
    // The file is damaged, has a password or is no document.
    throw error instanceof UnreadableStatement ? error : new UnreadableStatement(NO_STATEMENT);
  }
}
