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

/** The largest offset of a time zone. */
const EARLIEST_ZONE_MS = 14 * 3_600_000;

/** Reads a file by its content, not by its name. */
export async function readStatement(
  { content, now, type }: Received,
  market: Market,
): Promise<ParsedStatement> {
  const lastDay = new Date(now.getTime() + EARLIEST_ZONE_MS).toISOString().slice(0, 10);
  try {
    const activities = readLines(await readFile(content, type), market, lastDay);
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
