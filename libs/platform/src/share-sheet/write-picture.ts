import { File, Paths } from 'expo-file-system';

/** Makes a file of a picture that was given as a data address, since other applications want one. */
export const writePicture = async (address: string, name: string): Promise<string> => {
  const file = new File(Paths.cache, `${name}.png`);
  await file.write(address.replace(/^.*?,/, ''), { encoding: 'base64' });
  return file.uri;
};
