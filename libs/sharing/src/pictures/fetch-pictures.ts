import { downloadToCache } from '@korvane/platform';
import { Logger } from '@korvane/utils';
import { withTimeout } from 'es-toolkit/promise';

const DOWNLOAD_TIMEOUT_MS = 30_000;

type PictureRequest = { kind: string; uri: string };
export type SetProgress = (next: number | ((progress: number) => number)) => void;

/**
 * Downloads a picture. Returns null if the service doesn't have it, and rejects after a server
 * error or without an answer.
 */
export const downloadGeneratedImage = async (address: string) => {
  const file = await withTimeout(() => downloadToCache(address), DOWNLOAD_TIMEOUT_MS);
  const { status } = file.info();
  if (status >= 500) throw new Error(`A picture could not be drawn: status ${status}`);
  return status < 400 ? file : null;
};

/**
 * Fetches all pictures, and returns those that have arrived in the order of the requests. Rejects
 * if none has arrived and at least one request failed.
 */
const fetchAll = async <Request, Picture>(
  requests: readonly Request[],
  fetch: (request: Request) => Promise<Picture | null>,
) => {
  const outcomes = await Promise.allSettled(requests.map(fetch));
  const failures = outcomes.filter((outcome) => outcome.status === 'rejected');
  const pictures = outcomes.flatMap((outcome) =>
    outcome.status === 'fulfilled' && outcome.value ? [outcome.value] : [],
  );
  if (failures.length > 0 && pictures.length === 0) throw failures[0]?.reason;
  for (const { reason } of failures) Logger.error(reason);
  return pictures;
};

/** Downloads pictures to this device. */
export const fetchPreviews = <Request extends PictureRequest>(requests: readonly Request[]) =>
  fetchAll(requests, async (request) => {
    const file = await downloadGeneratedImage(request.uri);
    return file && { ...request, uri: file.data };
  });

/** Downloads pictures to share them. Each one also gets a data URL. */
export const fetchSharableCards = <Request extends PictureRequest>(
  requests: readonly Request[],
  setProgress?: SetProgress,
) =>
  fetchAll(requests, async (request) => {
    const file = await downloadGeneratedImage(request.uri);
    if (!file) return null;
    const base64 = `data:image/png;base64,${await file.base64()}`;
    setProgress?.((progress) => progress + 1 / requests.length);
    return { ...request, base64, uri: file.data };
  });
