import { mkdirSync } from 'node:fs';
import { join } from 'node:path';
import { DatabaseSync } from 'node:sqlite';

/** Why the saved data can't be used now, and what to do: told as "The saved data …". */
export class UnusableData extends Error {}

const BUSY = 5;

/**
 * Keeps every other process out of a folder until the given function is called, or this process is
 * gone. Node has no locks of its own, but SQLite takes one from the system, which gives it up with
 * the process, however that ends: no file has to be cleared away, and no number compared.
 */
export function claimFolder(folder: string): () => void {
  mkdirSync(folder, { recursive: true });
  const lock = new DatabaseSync(join(folder, 'in-use'));
  try {
    // Without a journal beside the file, a full disk is no reason to stay away.
    lock.exec('PRAGMA journal_mode = MEMORY; BEGIN EXCLUSIVE');
  } catch (error) {
    lock.close();
    throw (error as { errcode?: number }).errcode === BUSY
      ? new UnusableData('is in use by another Korvane. Go on in that one, or end it first')
      : error;
  }
  return () => lock.close();
}
