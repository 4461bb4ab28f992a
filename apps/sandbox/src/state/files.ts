import { rmSync } from 'node:fs';
import { mkdir, readFile, rm, writeFile } from 'node:fs/promises';
import { join } from 'node:path';

/** The contents of uploads, by their ids. */
export interface Files {
  clear(): void;
  read(id: string): Promise<Buffer>;
  remove(id: string): Promise<void>;
  write(id: string, content: Buffer): Promise<void>;
}

export function filesIn(folder: string): Files {
  return {
    clear: () => rmSync(folder, { force: true, recursive: true }),
    read: (id) => readFile(join(folder, id)),
    remove: (id) => rm(join(folder, id), { force: true }),
    async write(id, content) {
      await mkdir(folder, { recursive: true });
      await writeFile(join(folder, id), content, { mode: 0o600 });
    },
  };
}

export function filesInMemory(): Files {
  const contents = new Map<string, Buffer>();
  return {
    clear: () => contents.clear(),
    async read(id) {
      return contents.get(id) ?? Buffer.alloc(0);
    },
    async remove(id) {
      contents.delete(id);
    },
    async write(id, content) {
      contents.set(id, content);
    },
  };
}
