import { mkdirSync } from 'node:fs';
import { join } from 'node:path';
import { DatabaseSync } from 'node:sqlite';

/**
 * Why the stored data can't be used, and what to do. The message begins with "The saved data …".
 */
export class UnusableData extends Error {}

const BUSY = 5;

/**
 * Locks a folder for this process, until the returned function is called or the process ends. Node
 * has no file locks, but SQLite uses those of the operating system, which are released whenever the
 * process ends.
 */
export function claimFolder(folder: string): () => void {
  mkdirSync(folder, { recursive: true });
  const lock = new DatabaseSync(join(folder, 'in-use'));
  try {
    // Without a journal file, this also works on a full disk.
    lock.exec('PRAGMA journal_mode = MEMORY; BEGIN EXCLUSIVE');
  } catch (error) {
    lock.close();
    throw (error as { errcode?: number }).errcode === BUSY
      ? new UnusableData('is in use by another Korvane. Go on in that one, or end it first')
      : error;
  }
  return () => lock.close();
}
