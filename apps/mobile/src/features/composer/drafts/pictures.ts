import { keptFiles } from '@korvane/platform';
import { Logger } from '@korvane/utils';
import type { Attachment, NewAttachment } from '../post-form';

/*
 * The pictures of a draft are kept as files of their own: the state that is stored is one text, and
 * too small for them.
 */

/** Under which name a picture is kept, and known to the API. */
export const getPictureName = ({ id }: { id: number }) => `post-picture-${id}`;

/** A GIF was chosen in the web and is there still. */
export const isRemote = ({ file }: Attachment) => /^https?:/.test(file ?? '');

const isLocal = (attachment: Attachment): attachment is NewAttachment =>
  Boolean(attachment.file) && !isRemote(attachment);

const copies = new Map<number, Promise<void>>();

/** Copies the pictures of which there is no copy yet; done when all copies are there. */
export const keepPictures = async (attachments: readonly Attachment[]) => {
  const kept = attachments.filter(isLocal).map((attachment) => {
    const copy =
      copies.get(attachment.id) ??
      // Without a copy it is sent from where it lies, as long as the application is open.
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

/** Where a picture can be read. */
export const findPicture = async (attachment: NewAttachment) =>
  (await keptFiles.find(getPictureName(attachment)).catch(Logger.error)) ?? attachment.file;

/** The pictures as they can be seen after a restart, without those that are gone. */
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

/** Some addresses hold the picture itself. */
const withoutContent = (address: string) => (address.startsWith('data:') ? 'data:' : address);

/** As the stored state takes them. */
export const describePictures = (attachments: readonly Attachment[]): Attachment[] =>
  attachments.map((attachment) => {
    if (!isLocal(attachment)) return attachment;
    const { small, big } = attachment.thumbnail;
    return {
      ...attachment,
      file: withoutContent(attachment.file),
      thumbnail: {
        // Its place stays empty until the copy is found; by then the address may lead nowhere.
        small: { ...small, url: '' },
        big: { ...big, url: '' },
      },
    };
  });
