import { File, Paths } from 'expo-file-system';

/** Writes a picture, given as a data URL, to a file, because other applications need one. */
export const writePicture = async (address: string, name: string): Promise<string> => {
  const file = new File(Paths.cache, `${name}.png`);
  await file.write(address.replace(/^.*?,/, ''), { encoding: 'base64' });
  return file.uri;
};
