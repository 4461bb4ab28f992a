/*
 * Copies of files that are needed again after the page was closed. The browser keeps them in its
 * database, which has room for far more than its storage for texts.
 */

const DATABASE = 'korvane-files';
const FILES = 'files';

/** For as long as the page is open, a file has one address. */
const addresses = new Map<string, string>();

const openDatabase = () =>
  new Promise<IDBDatabase>((resolve, reject) => {
    const request = indexedDB.open(DATABASE, 1);
    request.onupgradeneeded = () => request.result.createObjectStore(FILES);
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });

const ask = async <Result>(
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
  /** Copies what lies at an address. */
  async keep(name: string, address: string): Promise<void> {
    const response = await fetch(address);
    // Some browsers lose a file itself with the page that it was chosen in.
    const content = await response.arrayBuffer();
    const type = response.headers.get('content-type') ?? '';
    await ask('readwrite', (files) => files.put({ content, type }, name));
  },
  /** The address of the copy; nothing if there is none. */
  async find(name: string): Promise<string | undefined> {
    const known = addresses.get(name);
    if (known) return known;
    const file = await ask<{ content: ArrayBuffer; type: string } | undefined>(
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
    await ask('readwrite', (files) => files.delete(name));
  },
};
