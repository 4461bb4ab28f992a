import { getDocumentAsync } from 'expo-document-picker';

export interface PickedDocument {
  /** Valid until the application is closed. */
  uri: string;
  name: string;
  type?: string;
  /** In bytes. */
  size?: number;
}

/** Lets the user choose files of these types. Returns an empty list if the user cancels. */
export const pickDocuments = async (types: string[]): Promise<PickedDocument[]> => {
  const { assets } = await getDocumentAsync({ type: types, multiple: true });
  return (assets ?? []).map(({ uri, name, mimeType, size }) => ({
    uri,
    name,
    type: mimeType || undefined,
    size,
  }));
};
