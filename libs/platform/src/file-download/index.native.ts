import { fetch } from 'expo/fetch';
import { randomUUID } from 'expo-crypto';
import { File, Paths } from 'expo-file-system';
import type { DownloadedFile } from './downloaded-file';

export type { DownloadedFile };

/** Downloads a file to the cache folder. Throws only without an answer, so check the status. */
export const downloadToCache = async (
  url: string,
  headers: Record<string, string> = {},
): Promise<DownloadedFile> => {
  const response = await fetch(url, { headers });
  // Galleries and other applications recognise a file by its extension.
  const extension = /^image\/(\w+)/.exec(response.headers.get('content-type') ?? '')?.[1] ?? 'tmp';
  const file = new File(Paths.cache, `${randomUUID()}.${extension}`);
  await file.write(await response.bytes());
  return {
    data: file.uri,
    info: () => ({ status: response.status }),
    base64: () => file.base64(),
  };
};
