import { randomUUID } from 'expo-crypto';
import { Directory, File, Paths } from 'expo-file-system';

/** Folders in the cache folder in which Expo's packages put chosen files and drawn pictures. */
const FOLDERS = ['Camera', 'DocumentPicker', 'ImageManipulator', 'ImagePicker'];

/** Copies a file, and returns the address of the copy. The system may delete it at any time. */
export const copyToCache = async (address: string): Promise<string> => {
  const [extension = ''] = /\.\w+$/.exec(address) ?? [];
  const copy = new File(Paths.cache, randomUUID() + extension);
  await new File(address).copy(copy);
  return copy.uri;
};

export const deleteCopy = async (address: string): Promise<void> => {
  const copy = new File(address);
  if (copy.exists) copy.delete();
};

/**
 * Deletes all files that the application has put into the cache folder, such as statements and
 * shared pictures. The other folders belong to the system.
 */
export const deleteCopies = async (): Promise<void> => {
  for (const entry of new Directory(Paths.cache).list()) {
    if (entry instanceof File || FOLDERS.includes(entry.name)) entry.delete();
  }
};
