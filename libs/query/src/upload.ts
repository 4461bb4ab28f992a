import { Logger } from '@korvane/utils';
import { graphql } from './generated';
import type { QueryClient } from './query-client';
import { sendFile } from './send-file';

const UPLOAD = graphql(`
  mutation ($filename: String!) {
    upload: createFileUpload(filename: $filename) {
      upload_url
      upload_id
    }
  }
`);

/** A file on the device, as the pickers for files and photos describe it. */
export interface DeviceFile {
  uri: string;
  name?: string | null;
  type?: string | null;
}

/** Uploads a file, and returns the id by which mutations refer to it. */
export const upload = async (queryClient: QueryClient, file: Blob | DeviceFile) => {
  const inSession = queryClient.bindToSession();
  try {
    const content = 'uri' in file ? await readDeviceFile(file) : file;
    const type = readType(content) ?? file.type;
    const filename = ('name' in file && file.name) || createName(type);
    const { data } = await queryClient.mutate(UPLOAD, { variables: { filename } });
    if (!data?.upload) throw new Error('The API gave no address for the file');
    const { upload_url, upload_id } = data.upload;
    await inSession(sendFile(upload_url, content, type));
    return upload_id;
  } catch (error) {
    Logger.error(error);
    throw error;
  }
};

const readDeviceFile = async ({ uri }: DeviceFile) => {
  const response = await fetch(uri);
  // For a missing file, Android gives a response with an error text.
  if (!response.ok) throw new Error('The file is no longer on the device');
  return response.arrayBuffer();
};

/** The first characters of pictures that aren't JPEG files. */
const TYPES: Record<string, string> = { GIF8: 'image/gif', '\x89PNG': 'image/png' };

/**
 * A picker may give only the type "image/*". The API gets the real one: as a JPEG, a GIF would lose
 * its animation.
 */
const readType = (content: Blob | ArrayBuffer) =>
  content instanceof Blob
    ? undefined
    : TYPES[String.fromCharCode(...new Uint8Array(content).subarray(0, 4))];

const createName = (type: string | null | undefined) =>
  `${Math.random().toString(36).slice(2)}.${getExtension(type)}`;

const getExtension = (type: string | null | undefined) => {
  const subtype = type?.split('/')[1];
  return !subtype || subtype === '*' ? 'jpeg' : subtype;
};
