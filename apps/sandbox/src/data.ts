import { join } from 'node:path';
import type { Clock } from './clock.ts';
import type { Market } from './market/market.ts';
import { readSaved } from './seed/migrations.ts';
import { createSeed } from './seed/seed.ts';
import { stateFile } from './state/file.ts';
import { type Files, filesIn, filesInMemory } from './state/files.ts';
import { claimFolder } from './state/folder.ts';
import { openStore, type Store } from './state/store.ts';

interface Data {
  files: Files;
  store: Store;
  close(): void;
}

/** The store with all data of the users. Without a folder, it is only kept in memory. */
export function openData(folder: string | undefined, clock: Clock, market: Market): Data {
  const seed = () => createSeed(clock.now(), market);
  if (folder === undefined) {
    return { files: filesInMemory(), store: openStore(seed), close() {} };
  }
  const close = claimFolder(folder);
  try {
    const file = stateFile(join(folder, 'state.json'), clock, (text) => readSaved(text, seed));
    return { files: filesIn(join(folder, 'uploads')), store: openStore(seed, file), close };
  } catch (error) {
    close();
    throw error;
  }
}
