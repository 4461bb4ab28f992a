import { Directory, File, Paths } from 'expo-file-system';

/** The system never deletes files in the document folder. */
const getFolder = () => new Directory(Paths.document, 'kept-files');

/** Copies of files that are still needed after the application was closed. */
export const keptFiles = {
  /** Copies the file at an address. */
  async keep(name: string, address: string): Promise<void> {
    const folder = getFolder();
    folder.create({ idempotent: true, intermediates: true });
    const copy = new File(folder, name);
    if (!copy.exists) await new File(address).copy(copy);
  },
  /** Returns the address of the copy, or undefined if there is none. */
  async find(name: string): Promise<string | undefined> {
    const file = new File(getFolder(), name);
    return file.exists ? file.uri : undefined;
  },
  async remove(name: string): Promise<void> {
    const file = new File(getFolder(), name);
    if (file.exists) file.delete();
  },
};
