import type { Market } from '../market/market.ts';
import { type Activity, NO_STATEMENT, NOTHING_TO_IMPORT, UnreadableStatement } from './activity.ts';
import { readDocument } from './documents.ts';
import { readLines } from './read-lines.ts';
import { readStatementTable } from './tables.ts';

export interface ParsedStatement {
  activities: Activity[];
  errorMessage: string | null;
  status: 'error' | 'success';
}

/** A received file and its time. */
export interface Received {
  content: Buffer;
  now: Date;
  type: string | null | undefined;
}

/** Reads a file by its content, not by its name. */
export async function readStatement(
  { content, now, type }: Received,
  market: Market,
): Promise<ParsedStatement> {
  try {
    const activities = readLines(await readFile(content, type), market, now.getTime());
    return { activities, errorMessage: null, status: 'success' };
  } catch (error) {
    if (!(error instanceof UnreadableStatement)) {
      throw error;
    }
    return { activities: [], errorMessage: error.message, status: 'error' };
  }
}

function readFile(content: Buffer, type: Received['type']) {
  switch (type) {
    case 'application/pdf':
      return readDocument(content);
    case 'text/csv':
      return readStatementTable(content);
    default:
      throw new UnreadableStatement(type ? NOTHING_TO_IMPORT : NO_STATEMENT);
  }
}
