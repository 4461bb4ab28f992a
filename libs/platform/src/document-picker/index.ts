import { getDocumentAsync } from 'expo-document-picker';

export interface PickedDocument {
  /** Good for this run of the application. */
  uri: string;
  name: string;
  type?: string;
  /** In bytes. */
  size?: number;
}

/** Lets somebody choose files of these types; an empty list is what is left when nobody does. */
export const pickDocuments = async (types: string[]): Promise<PickedDocument[]> => {
  const { assets } = await getDocumentAsync({ type: types, multiple: true });
  return (assets ?? []).map(({ uri, name, mimeType, size }) => ({
    uri,
    name,
    type: mimeType || undefined,
    size,
  }));
};
