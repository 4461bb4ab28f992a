import { downloadToCache } from '@korvane/platform';

export const FileType = { image: 'image/*', gif: 'image/gif' } as const;

/** The form in which requests take a file. */
export const generateRNFile = (
  uri: string,
  { name, type }: { name?: string; type?: string } = {},
) => ({
  uri,
  name,
  type: type ?? FileType.image,
});

/** Keeps a copy of a remote file on this device. An answer with an error status is an answer, too. */
export const downloadFile = async (
  url: string,
  config: { headers?: Record<string, string> } = {},
) => {
  const response = await downloadToCache(url, config.headers);
  return { ...response, filePath: response.data };
};
