import { getDocumentAsync } from 'expo-document-picker';
import { copyToCache } from '../cached-copy';
import { IS_ANDROID } from '../device';

export interface PickedDocument {
  /** Valid until the application is closed. */
  uri: string;
  name: string;
  type?: string;
  /** In bytes. */
  size?: number;
}

/**
 * Lets the user choose files of these types. Returns an empty list if the user cancels. `onChosen` is
 * called before the files are loaded, which takes a while if they aren't on the device.
 */
export const pickDocuments = async (
  types: string[],
  onChosen: () => void,
): Promise<PickedDocument[]> => {
  const { assets } = await getDocumentAsync({
    type: types,
    multiple: true,
    // On Android, the application would freeze while the picker copies the files.
    copyToCacheDirectory: !IS_ANDROID,
  });
  onChosen();
  return Promise.all(
    (assets ?? []).map(async ({ uri, name, mimeType, size }) => ({
      uri: IS_ANDROID ? await copyToCache(uri) : uri,
      name,
      type: mimeType || undefined,
      size,
    })),
  );
};
