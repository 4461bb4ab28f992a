import type { Market } from '../market/market.ts';
import { type Activity, NO_STATEMENT, NOTHING_TO_IMPORT, UnreadableStatement } from './activity.ts';
import { readDocument } from './documents.ts';
import { readLines } from './read-lines.ts';
import { readTable } from './tables.ts';

export interface ParsedStatement {
  activities: Activity[];
  errorMessage: string | null;
  status: 'error' | 'success';
}

/** Reads a file by what it is, not by what it is called. */
export async function readStatement(
  content: Buffer,
  type: string | null | undefined,
  market: Market,
): Promise<ParsedStatement> {
  try {
    const activities = readLines(await readFile(content, type), market);
    return { activities, errorMessage: null, status: 'success' };
  } catch (error) {
    if (!(error instanceof UnreadableStatement)) {
      throw error;
    }
    return { activities: [], errorMessage: error.message, status: 'error' };
  }
}

function readFile(content: Buffer, type: string | null | undefined) {
  switch (type) {
    case 'application/pdf':
      return readDocument(content);
    case 'text/csv':
      return readTable(content);
    default:
      throw new UnreadableStatement(type ? NOTHING_TO_IMPORT : NO_STATEMENT);
  }
}
