import { keptFiles } from '@korvane/platform';
import { Logger } from '@korvane/utils';
import type { Attachment, NewAttachment } from '../post-form';

/*
 * The pictures of a draft are stored as separate files, because the persisted store is a single
 * text and too small for them.
 */

/** The name of the stored copy. The API gets it as the file's name, too. */
export const getPictureName = ({ id }: { id: number }) => `post-picture-${id}`;

/** GIFs aren't copied, because they stay available at their URL. */
export const isRemote = ({ file }: Attachment) => /^https?:/.test(file ?? '');

const isLocal = (attachment: Attachment): attachment is NewAttachment =>
  Boolean(attachment.file) && !isRemote(attachment);

const copies = new Map<number, Promise<void>>();

/** Copies the pictures that have no copy yet. Resolves when all copies are stored. */
export const keepPictures = async (attachments: readonly Attachment[]) => {
  const kept = attachments.filter(isLocal).map((attachment) => {
    const copy =
      copies.get(attachment.id) ??
      // Without a copy, the original file is sent, which is readable until the application ends.
      keptFiles.keep(getPictureName(attachment), attachment.file).catch(Logger.error);
    copies.set(attachment.id, copy);
    return copy;
  });
  await Promise.all(kept);
};

export const forgetPictures = (attachments: readonly Attachment[]) => {
  for (const attachment of attachments.filter(isLocal)) {
    keptFiles.remove(getPictureName(attachment)).catch(Logger.error);
  }
};

/** The address from which a picture can be read: its copy, or else the original file. */
export const findPicture = async (attachment: NewAttachment) =>
  (await keptFiles.find(getPictureName(attachment)).catch(Logger.error)) ?? attachment.file;

/** Finds the copies of the pictures after a restart. Leaves out pictures without a copy. */
export const restorePictures = async (attachments: readonly Attachment[]) => {
  for (const { id } of attachments) copies.set(id, Promise.resolve());
  const restored = await Promise.all(
    attachments.map(async (attachment) => {
      if (!isLocal(attachment)) return attachment;
      const file = await keptFiles.find(getPictureName(attachment)).catch(Logger.error);
      if (!file) return [];
      const { small, big } = attachment.thumbnail;
      return {
        ...attachment,
        file,
        thumbnail: { small: { ...small, url: file }, big: { ...big, url: file } },
      };
    }),
  );
  return restored.flat();
};

/** A data URL contains the whole picture. */
const withoutContent = (address: string) => (address.startsWith('data:') ? 'data:' : address);

/** The pictures as the persisted store keeps them, without their contents. */
export const describePictures = (attachments: readonly Attachment[]): Attachment[] =>
  attachments.map((attachment) => {
    if (!isLocal(attachment)) return attachment;
    const { small, big } = attachment.thumbnail;
    return {
      ...attachment,
      file: withoutContent(attachment.file),
      thumbnail: {
        // Empty until the copy is found, because the old address may no longer work by then.
        small: { ...small, url: '' },
        big: { ...big, url: '' },
      },
    };
  });
