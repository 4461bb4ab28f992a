import type { DownloadedFile } from './downloaded-file';

export type { DownloadedFile };

/**
 * Downloads a file, and keeps it until the page is closed. Throws only without an answer, so check
 * the status.
 */
export const downloadToCache = async (
  url: string,
  headers: Record<string, string> = {},
): Promise<DownloadedFile> => {
  const response = await fetch(url, { headers });
  const blob = await response.blob();
  return {
    data: URL.createObjectURL(blob),
    info: () => ({ status: response.status }),
    base64: () => readBase64(blob),
  };
};

const readBase64 = (blob: Blob) =>
  new Promise<string>((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve(String(reader.result).replace(/^.*?,/, ''));
    reader.onerror = () => reject(reader.error);
    reader.readAsDataURL(blob);
  });
