import { fetch } from 'expo/fetch';
import { randomUUID } from 'expo-crypto';
import { File, Paths } from 'expo-file-system';
import type { DownloadedFile } from './downloaded-file';

export type { DownloadedFile };

/** Fetches a file into the device's cache. Fails without an answer, not with a bad one. */
export const downloadToCache = async (
  url: string,
  headers: Record<string, string> = {},
): Promise<DownloadedFile> => {
  const response = await fetch(url, { headers });
  // Galleries and other applications know a file by its ending.
  const ending = /^image\/(\w+)/.exec(response.headers.get('content-type') ?? '')?.[1] ?? 'tmp';
  const file = new File(Paths.cache, `${randomUUID()}.${ending}`);
  await file.write(await response.bytes());
  return {
    data: file.uri,
    info: () => ({ status: response.status }),
    base64: () => file.base64(),
  };
};
