import { debounce } from 'es-toolkit/function';

const LONGEST_SILENCE = 30_000;

/** The API has said so; no other try will do. */
export class FileTooLarge extends Error {}

/** Puts a file in its place. A large one may take its time: only when nothing moves it is given up. */
export const sendFile = (url: string, file: Blob | ArrayBuffer, type?: string | null) =>
  new Promise<void>((resolve, reject) => {
    // `fetch` doesn't tell how far it is.
    const request = new XMLHttpRequest();
    const giveUp = debounce(() => request.abort(), LONGEST_SILENCE);
    request.upload.onprogress = giveUp;
    request.onloadend = () => {
      giveUp.cancel();
      const { status } = request;
      if (status >= 200 && status < 300) resolve();
      else if (status === 413) reject(new FileTooLarge('The file is too large for the API'));
      else if (status) reject(new Error(`The file was refused with status ${status}`));
      else reject(new Error('The connection broke while a file was sent'));
    };
    request.open('PUT', url);
    if (type) request.setRequestHeader('Content-Type', type);
    request.send(file);
    giveUp();
  });
