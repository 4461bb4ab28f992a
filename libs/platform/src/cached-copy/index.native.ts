import { randomUUID } from 'expo-crypto';
import { File, Paths } from 'expo-file-system';

/** Copies a file, and returns the address of the copy. The system may delete it at any time. */
export const copyToCache = async (address: string): Promise<string> => {
  const [extension = ''] = /\.\w+$/.exec(address) ?? [];
  const copy = new File(Paths.cache, randomUUID() + extension);
  await new File(address).copy(copy);
  return copy.uri;
};
