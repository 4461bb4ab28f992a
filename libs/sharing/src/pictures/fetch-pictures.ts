import { downloadToCache } from '@korvane/platform';
import { isNotNullish } from '@korvane/utils';
import { withTimeout } from 'es-toolkit/promise';

/** Nobody waits longer for a picture. */
const TIME_LIMIT = 30_000;

type PictureRequest = { kind: string; uri: string };
export type SetProgress = (next: number | ((progress: number) => number)) => void;

/** Nothing where the service has no such picture; without any answer it fails. */
export const downloadGeneratedImage = async (address: string) => {
  const file = await withTimeout(() => downloadToCache(address), TIME_LIMIT);
  return file.info().status < 400 ? file : null;
};

/** Brings pictures to this device, those that there are, in the order of the requests. */
export const fetchPreviews = async <Request extends PictureRequest>(
  requests: readonly Request[],
) => {
  const files = await Promise.all(requests.map(({ uri }) => downloadGeneratedImage(uri)));
  return requests.flatMap((request, index) => {
    const file = files[index];
    return file ? [{ ...request, uri: file.data }] : [];
  });
};

/** The same for pictures that will be shared: each also comes as a data address. */
export const fetchSharableCards = async <Request extends PictureRequest>(
  requests: readonly Request[],
  setProgress?: SetProgress,
) => {
  const cards = await Promise.all(
    requests.map(async (request) => {
      const file = await downloadGeneratedImage(request.uri);
      if (!file) return null;
      const base64 = `data:image/png;base64,${await file.base64()}`;
      setProgress?.((progress) => progress + 1 / requests.length);
      return { ...request, base64, uri: file.data };
    }),
  );
  return cards.filter(isNotNullish);
};
