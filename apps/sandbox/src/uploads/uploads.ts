import { refuse } from '../api/input.ts';
import type { SignedIn } from '../api/subject.ts';
import type { Services } from '../services.ts';

/** The address of a picture: an upload by its id, a drawn one by its path. */
export function uploadAddress(origin: string, picture: string): string {
  return isDrawn(picture) ? `${origin}${picture}` : `${origin}/uploads/${picture}`;
}

export function isDrawn(picture: string): boolean {
  return picture.startsWith('/');
}

/** The address of a member's uploaded picture. */
export function pictureAddress({ account, origin, store }: SignedIn, id: string): string {
  const upload = store.state.uploads.find((other) => other.id === id);
  const isPicture = upload?.owner === account.id && upload.type?.startsWith('image/');
  refuse({ file: !isPicture && 'No picture has arrived.' });
  return uploadAddress(origin, id);
}

export async function removeUpload({ files, store }: Services, id: string) {
  store.change((state) => {
    state.uploads = state.uploads.filter((upload) => upload.id !== id);
  });
  await files.remove(id);
}
