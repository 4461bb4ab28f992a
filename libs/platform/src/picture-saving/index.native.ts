import { Asset, requestPermissionsAsync } from 'expo-media-library';
import { writePicture } from './write-picture';

/** Puts a picture, given as a data address, where people keep theirs. False when they don't let us. */
export const savePicture = async (address: string, name: string): Promise<boolean> => {
  const { granted } = await requestPermissionsAsync(true, ['photo']);
  if (granted) await Asset.create(await writePicture(address, name));
  return granted;
};
