import { GET_ACTIVITY } from '@korvane/activities';
import { network } from '@korvane/platform';
import {
  getGraphQlNativeErrorStatusCode,
  mayBeDone,
  type QueryClient,
  upload,
} from '@korvane/query';
import { Logger } from '@korvane/utils';
import { differenceBy, sortBy } from 'es-toolkit/array';
import { retry } from 'es-toolkit/function';
import { downloadFile, FileType, generateRNFile } from '../../../utils/files';
import { CREATE_ACTIVITY_ATTACHMENT, DELETE_ACTIVITY_ATTACHMENT } from '../documents';
import { findPicture, getPictureName, isRemote } from '../drafts/pictures';
import type { Attachment, NewAttachment } from '../post-form';

const NOT_FOUND = 404;
const ATTEMPTS = { retries: 3, delay: 1000, shouldRetry: () => network.isOnline() };

/**
 * The API's ids of uploaded files, so that another attempt doesn't send them again. Undefined for
 * pictures that can't be uploaded.
 */
const files = new WeakMap<NewAttachment, string | undefined>();

/** The API's ids of pictures in posts. Undefined while a lost answer leaves that open. */
const arrived = new WeakMap<Attachment, number | undefined>();

/** Finds the API's copy of a picture. After a lost answer, it is the first of the new `media`. */
export const findCopy = (attachment: Attachment, media: readonly Attachment[]) =>
  arrived.has(attachment)
    ? media.find(({ id }) => id === (arrived.get(attachment) ?? id))
    : undefined;

const getFile = async (attachment: NewAttachment) => {
  if (isRemote(attachment)) {
    const { filePath, info } = await downloadFile(attachment.file);
    if (info().status >= 400) throw new Error('The GIF could not be downloaded.');
    return generateRNFile(filePath, { type: FileType.gif });
  }
  return generateRNFile(await findPicture(attachment));
};

const isNew = (attachment: Attachment): attachment is NewAttachment => Boolean(attachment.file);

/**
 * Uploads the new pictures. Nobody else sees them before `manageMedia` adds them to a post. Throws
 * without a network, and can then be repeated.
 */
export const uploadPictures = async (client: QueryClient, attachments: readonly Attachment[]) => {
  // A repeated step could begin in the next member's session otherwise.
  const inSession = client.bindToSession();
  const send = async (attachment: NewAttachment) =>
    upload(client, await inSession(getFile(attachment)));
  const waiting = attachments.filter(isNew).filter((attachment) => !files.has(attachment));
  await Promise.all(
    waiting.map(async (attachment) => {
      files.set(attachment, await retry(() => send(attachment), ATTEMPTS).catch(giveUp));
    }),
  );
};

interface MediaChange {
  /** The code of the post. */
  code: string;
  attachments: readonly Attachment[];
  /** The pictures that the post has already. */
  previous?: readonly Attachment[];
  /** Whether an earlier attempt may have added some of the new pictures. */
  isAgain?: boolean;
}

export const getId = ({ id }: Attachment) => id;

/**
 * Adds the new pictures to a post in their order. Returns those that couldn't be uploaded. Throws
 * without a network; it can then be repeated, and adds no picture twice.
 */
export const manageMedia = async (
  client: QueryClient,
  { code, attachments, previous = [], isAgain = false }: MediaChange,
): Promise<NewAttachment[]> => {
  const inSession = client.bindToSession();
  const findNew = async () => {
    const { data } = await client.query(GET_ACTIVITY, { variables: { code, languages: [] } });
    return differenceBy(data?.activity?.media ?? [], previous, getId);
  };
  let count = isAgain ? (await findNew()).length : 0;
  // An earlier attempt may have left out a picture that the API refused, and added later ones.
  const added = sortBy(attachments.filter(isNew), [
    (picture) => !arrived.get(picture),
    (picture) => !arrived.has(picture),
  ]).slice(count);
  await uploadPictures(client, added);

  const create = async (attachment: NewAttachment, file: string) => {
    try {
      const { data } = await client.mutate(CREATE_ACTIVITY_ATTACHMENT, {
        variables: { payload: { activity: code, file } },
        context: { idempotencyKey: `${code} ${getPictureName(attachment)}` },
      });
      return data?.createMediaActivity?.id;
    } catch (error) {
      if (mayBeDone(error)) arrived.set(attachment, undefined);
      throw error;
    }
  };
  const add = async (attachment: NewAttachment, file: string) => {
    // Stays pending once the session is over.
    await inSession(Promise.resolve());
    // An earlier try may have added the picture although it seemed to fail.
    const copy = arrived.has(attachment) ? (await findNew())[count] : undefined;
    arrived.delete(attachment);
    arrived.set(attachment, copy?.id ?? (await create(attachment, file)));
    count += 1;
    return true;
  };
  const missing: NewAttachment[] = [];
  for (const attachment of added) {
    const file = files.get(attachment);
    if (file && (await retry(() => add(attachment, file), ATTEMPTS).catch(giveUp))) continue;
    missing.push(attachment);
    // The API may have refused the file itself.
    files.delete(attachment);
  }
  return missing;
};

/**
 * Leaves out a picture that can't be uploaded. Without a network, the whole upload fails instead.
 */
const giveUp = (error: unknown) => {
  Logger.error(error);
  if (!network.isOnline()) throw error;
  return undefined;
};

/** Deletes a picture from the post with the code `activity`. */
export const removeMedia = async (client: QueryClient, id: number, activity: string) => {
  try {
    // `activity` is only read by the rules of the cache.
    const variables = { id, activity };
    await client.mutate(DELETE_ACTIVITY_ATTACHMENT, { variables });
  } catch (error) {
    // An earlier attempt may have deleted it.
    if (getGraphQlNativeErrorStatusCode(error) !== NOT_FOUND) throw error;
  }
};
