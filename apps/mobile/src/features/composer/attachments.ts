import { THUMBNAILS_FEED_DEFAULT } from '@korvane/thumbnails';
import { type Attachment, MAX_ATTACHMENTS } from './post-form';

const EXTENSION = /\.[^.]+$/;

/** The extension with its dot, or an empty text. */
const getFileExtension = (name: string | undefined): string =>
  EXTENSION.exec(name ?? '')?.[0] ?? '';

export const isGif = (name: string | undefined): boolean => getFileExtension(name).includes('.gif');

interface Merged {
  prev: readonly Attachment[];
  /** Local URIs of pictures, or the URL of a GIF. */
  next: readonly string[];
}

/** Appends pictures. Beyond the limit, the oldest ones are dropped. */
export const mergeAttachments = ({ prev, next }: Merged): Attachment[] => {
  const now = Date.now();
  let merged = [...prev];
  for (const [position, file] of next.entries()) {
    const picture = { ...THUMBNAILS_FEED_DEFAULT, url: file };
    const attachment: Attachment = {
      file,
      id: now + position,
      width: 0,
      height: 0,
      thumbnails: [],
      thumbnail: { small: { ...picture }, big: { ...picture } },
    };
    merged = [...merged.slice(merged.length >= MAX_ATTACHMENTS ? 1 : 0), attachment];
  }
  return merged;
};
