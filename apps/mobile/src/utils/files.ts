import { downloadToCache } from '@korvane/platform';

export const FileType = { image: 'image/*', gif: 'image/gif' } as const;

/** Describes a file in the form that requests need. */
export const generateRNFile = (
  uri: string,
  { name, type }: { name?: string; type?: string } = {},
) => ({
  uri,
  name,
  type: type ?? FileType.image,
});

/** Downloads a file to the cache of the device. A response with an error status doesn't throw. */
export const downloadFile = async (
  url: string,
  config: { headers?: Record<string, string> } = {},
) => {
  const response = await downloadToCache(url, config.headers);
  return { ...response, filePath: response.data };
};
