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

const getFile = async (attachment: NewAttachment) => {
  if (isRemote(attachment)) {
    const { filePath, info } = await downloadFile(attachment.file);
    if (info().status >= 400) throw new Error('The GIF is gone');
    return generateRNFile(filePath, { type: FileType.gif });
  }
  return generateRNFile(await findPicture(attachment));
};

interface MediaChange {
  /** Of the post. */
  code: string;
  attachments: readonly Attachment[];
  /** What the post has already. */
  previous?: readonly Attachment[];
  /** An earlier try may have brought the first of the new ones. */
  isAgain?: boolean;
}

/**
 * Gives a post the pictures that it is to have, in their order. Returns those that couldn't be sent;
 * without a network it fails, and can be done again: no picture is added twice.
 */
export const manageMedia = async (
  client: QueryClient,
  { code, attachments, previous = [], isAgain = false }: MediaChange,
): Promise<NewAttachment[]> => {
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
  const countNew = async () => {
    const { data } = await client.query(GET_ACTIVITY, { variables: { code, languages: [] } });
    return data?.activity?.media?.filter((media) => !isOld(media)).length ?? 0;
  };
  let count = isAgain ? await countNew() : 0;
  const added = wanted.slice(count);

  const uploads = added.map((attachment) =>
    retry(async () => upload(client, await getFile(attachment)), ATTEMPTS).catch(giveUp),
  );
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
      try {
        await client.mutate(CREATE_ACTIVITY_ATTACHMENT, options);
      } catch (error) {
        // The answer may have been lost after the picture had come.
        if (!isAnswerMissing(error) || (await countNew()) === count) throw error;
      }
      count += 1;
      return true;
    };
    const isAdded = file && (await retry(add, ATTEMPTS).catch(giveUp));
    if (!isAdded) missing.push(attachment);
  }
  return missing;
};

/** Whatever else is wrong with a picture, the others and the text needn't wait for it. */
const giveUp = (error: unknown) => {
  Logger.error(error);
  if (!network.isOnline()) throw error;
  return undefined;
};

/** Takes a picture out of the post with the code `activity`. */
export const removeMedia = async (client: QueryClient, id: number, activity: string) => {
  try {
    // The cache alone reads whose it is.
    const variables = { id, activity };
    await client.mutate(DELETE_ACTIVITY_ATTACHMENT, { variables });
  } catch (error) {
    // An earlier attempt may have taken it away.
    if (getGraphQlNativeErrorStatusCode(error) !== NOT_FOUND) throw error;
  }
};
