import { GET_ACTIVITY } from '@korvane/activities';
import { network } from '@korvane/platform';
import {
  getGraphQlNativeErrorStatusCode,
  isAnswerMissing,
  type QueryClient,
  upload,
} from '@korvane/query';
import { Logger } from '@korvane/utils';
import { retry } from 'es-toolkit/function';
import { downloadFile, FileType, generateRNFile } from '../../../utils/files';
import { CREATE_ACTIVITY_ATTACHMENT, DELETE_ACTIVITY_ATTACHMENT } from '../documents';
import { findPicture, getPictureName, isRemote } from '../drafts/pictures';
import type { Attachment, NewAttachment } from '../post-form';

const NOT_FOUND = 404;
const ATTEMPTS = { retries: 3, delay: 1000, shouldRetry: () => network.isOnline() };

/** The API's ids of pictures that have arrived, so that another attempt doesn't send them again. */
const sent = new WeakMap<NewAttachment, string>();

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

interface MediaChange {
  /** The code of the post. */
  code: string;
  attachments: readonly Attachment[];
  /** The pictures that the post has already. */
  previous?: readonly Attachment[];
  /** Whether an earlier attempt may have added some of the new pictures. */
  isAgain?: boolean;
}

/**
 * Adds new pictures to a post in their order, and deletes the removed ones. Returns those that
 * couldn't be uploaded. Throws without a network; it can then be repeated, and adds no picture
 * twice.
 */
export const manageMedia = async (
  client: QueryClient,
  { code, attachments, previous = [], isAgain = false }: MediaChange,
): Promise<NewAttachment[]> => {
  // A repeated step could begin in the next member's session otherwise.
  const inSession = client.bindToSession();
  const isIn = (list: readonly Attachment[]) => {
    const ids = new Set(list.map(({ id }) => id));
    return ({ id }: Attachment) => ids.has(id);
  };
  const isOld = isIn(previous);
  const isKept = isIn(attachments);
  const removed = previous.filter((attachment) => !isKept(attachment));
  const wanted = attachments.filter(
    (attachment): attachment is NewAttachment => !isOld(attachment) && Boolean(attachment.file),
  );
  const findNew = async () => {
    const { data } = await client.query(GET_ACTIVITY, { variables: { code, languages: [] } });
    return data?.activity?.media?.filter((media) => !isOld(media)) ?? [];
  };
  let count = isAgain ? (await findNew()).length : 0;
  const added = wanted.slice(count);

  const send = async (attachment: NewAttachment) => {
    const file =
      sent.get(attachment) ?? (await upload(client, await inSession(getFile(attachment))));
    sent.set(attachment, file);
    return file;
  };
  const uploads = added.map((attachment) => retry(() => send(attachment), ATTEMPTS).catch(giveUp));
  const [files] = await Promise.all([
    Promise.all(uploads),
    Promise.all(removed.map(({ id }) => removeMedia(client, id, code))),
  ]);
  const missing: NewAttachment[] = [];
  for (const [position, attachment] of added.entries()) {
    const file = files[position];
    const options = {
      variables: { payload: { activity: code, file: file ?? '' } },
      context: { idempotencyKey: `${code} ${getPictureName(attachment)}` },
    };
    const add = async () => {
      await inSession(Promise.resolve());
      try {
        const { data } = await client.mutate(CREATE_ACTIVITY_ATTACHMENT, options);
        arrived.set(attachment, data?.createMediaActivity?.id);
      } catch (error) {
        if (!isAnswerMissing(error)) throw error;
        // The picture may have been added although the answer was lost.
        arrived.set(attachment, undefined);
        const copy = (await findNew())[count];
        if (!copy) {
          arrived.delete(attachment);
          throw error;
        }
        arrived.set(attachment, copy.id);
      }
      count += 1;
      return true;
    };
    const isAdded = file && (await retry(add, ATTEMPTS).catch(giveUp));
    if (isAdded) continue;
    missing.push(attachment);
    // The API may have refused the file itself.
    sent.delete(attachment);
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
