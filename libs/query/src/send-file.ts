import { debounce } from 'es-toolkit/function';

const STALLED_AFTER_MS = 30_000;

/** The server refuses a file of this size, so another try is useless. */
export class FileTooLarge extends Error {}

/** Uploads a file, however long that takes, unless there is no progress for a while. */
export const sendFile = (url: string, file: Blob | ArrayBuffer, type?: string | null) =>
  new Promise<void>((resolve, reject) => {
    // `fetch` doesn't report the progress of an upload.
    const request = new XMLHttpRequest();
    const abortLater = debounce(() => request.abort(), STALLED_AFTER_MS);
    request.upload.onprogress = abortLater;
    request.onloadend = () => {
      abortLater.cancel();
      const { status } = request;
      if (status >= 200 && status < 300) resolve();
      else if (status === 413) reject(new FileTooLarge('The file is too large for the API'));
      else if (status) reject(new Error(`The file was refused with status ${status}`));
      else reject(new Error('The connection broke while a file was sent'));
    };
    request.open('PUT', url);
    if (type) request.setRequestHeader('Content-Type', type);
    request.send(file);
    abortLater();
  });
