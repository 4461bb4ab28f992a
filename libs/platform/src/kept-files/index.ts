/*
 * Copies of files that are still needed after the page was closed. They are in IndexedDB, which has
 * far more space than the local storage.
 */

const DATABASE = 'korvane-files';
const FILES = 'files';

/** The object URLs created so far, so that each file has only one. */
const addresses = new Map<string, string>();

const openDatabase = () =>
  new Promise<IDBDatabase>((resolve, reject) => {
    const request = indexedDB.open(DATABASE, 1);
    request.onupgradeneeded = () => request.result.createObjectStore(FILES);
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });

const runTransaction = async <Result>(
  mode: IDBTransactionMode,
  action: (files: IDBObjectStore) => IDBRequest<Result>,
): Promise<Result> => {
  const database = await openDatabase();
  try {
    return await new Promise((resolve, reject) => {
      const transaction = database.transaction(FILES, mode);
      const request = action(transaction.objectStore(FILES));
      transaction.oncomplete = () => resolve(request.result);
      transaction.onerror = () => reject(transaction.error);
      transaction.onabort = () => reject(transaction.error);
    });
  } finally {
    database.close();
  }
};

export const keptFiles = {
  /** Copies the file at an address. */
  async keep(name: string, address: string): Promise<void> {
    const response = await fetch(address);
    // Not as a `File`, which some browsers can't read any more after the page was closed.
    const content = await response.arrayBuffer();
    const type = response.headers.get('content-type') ?? '';
    await runTransaction('readwrite', (files) => files.put({ content, type }, name));
  },
  /** Returns the address of the copy, or undefined if there is none. */
  async find(name: string): Promise<string | undefined> {
    const known = addresses.get(name);
    if (known) return known;
    const file = await runTransaction<{ content: ArrayBuffer; type: string } | undefined>(
      'readonly',
      (files) => files.get(name),
    );
    if (!file) return undefined;
    const address = URL.createObjectURL(new Blob([file.content], { type: file.type }));
    addresses.set(name, address);
    return address;
  },
  async remove(name: string): Promise<void> {
    const address = addresses.get(name);
    if (address) URL.revokeObjectURL(address);
    addresses.delete(name);
    await runTransaction('readwrite', (files) => files.delete(name));
  },
};
