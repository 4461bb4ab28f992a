import { ActivityFilterType, addActivityToFeed } from '@korvane/activities';
import { ClientAuth } from '@korvane/auth';
import { CustomActivityType } from '@korvane/gql';
import { network, otherWindows } from '@korvane/platform';
import { getGraphQlNativeErrorStatusCode, type QueryClient } from '@korvane/query';
import { translate } from '@korvane/translations';
import { includes, Logger, Toast } from '@korvane/utils';
import { announce } from '../../../controls/announce';
import { clearPost, type PostDraft, sentPostSelector, setPost } from '../../../store/drafts-slice';
import { clearProgressCreationState, setProgressCreationState } from '../../../store/helpers-slice';
import { services } from '../../../store/services';
import { forgetPictures } from '../drafts/pictures';
import { createActivity, PostRefused } from './create-activity';
import { fetchPost } from './missing-pictures';
import { getRefusedTextReason } from './refused-text';

const NEXT_ATTEMPT_MS = 15_000;

const NOT_FOUND = 404;

/** Turns a share into a plain post after its original was deleted. */
const WITHOUT_ORIGINAL = { reposted: null, activity_type: CustomActivityType.GENERAL_QUESTION };

let isSending = false;
let nextAttempt: ReturnType<typeof setTimeout> | undefined;

/** Ends the wait for the post that is being sent. */
let stopWaiting = () => {};
// Otherwise the posts of the next author would wait as well, also in other windows.
ClientAuth.on('logged-out', () => stopWaiting());

/** Publishes the sent posts one by one. Calls `onDelay` if one has to wait. */
export const sendPosts = async (client: QueryClient, onDelay?: () => void) => {
  if (isSending) return;
  isSending = true;
  clearTimeout(nextAttempt);
  const findNext = () => sentPostSelector(services.store.getState());
  // A lock, because all windows of a browser have the same posts to send.
  const sending = otherWindows.alone('korvane.posts', async () => {
    let draft = findNext();
    while (draft && (await sendInSession(client, draft))) draft = findNext();
  });
  await sending.catch(Logger.error);
  isSending = false;
  if (!findNext()) return;
  onDelay?.();
  // Without a network, `useSentPosts` continues when it is back.
  if (network.isOnline()) nextAttempt = setTimeout(() => sendPosts(client), NEXT_ATTEMPT_MS);
};

const sendInSession = (client: QueryClient, draft: PostDraft) =>
  new Promise<boolean>((resolve, reject) => {
    stopWaiting = () => resolve(true);
    sendPost(client, draft).then(resolve, reject);
  });

/** Returns false if the post has to be sent again, because the result of the request is unknown. */
const sendPost = async (client: QueryClient, draft: PostDraft): Promise<boolean> => {
  const { dispatch } = services.store;
  const session = client.getSession();
  const isSessionOver = () => client.getSession() !== session;
  const checkSession = () => {
    if (isSessionOver()) throw new Error("The post's author has signed out.");
  };
  const tell = (progress: Parameters<typeof setProgressCreationState>[0]) => {
    checkSession();
    dispatch(setProgressCreationState(progress));
  };
  const { code } = draft.sent ?? {};
  if (code && (await isGone(client, code))) {
    // Its author has deleted the post while its pictures were still waiting.
    dispatch(clearPost(draft.id));
    forgetPictures(draft.post.attachments);
    return true;
  }
  showFinished(client);
  try {
    const missing = await createActivity({ client: withCheck(client, checkSession), draft, tell });
    dispatch(clearPost(draft.id));
    forgetPictures(draft.post.attachments.filter((picture) => !includes(missing, picture)));
    tell({ progress: 100 });
    announce(translate('activities:post_published'));
    return true;
  } catch (error) {
    const refusal = error instanceof PostRefused && error.cause;
    Logger.error(refusal || error);
    // The remaining posts are sent when their author signs in again. Others see no message.
    if (isSessionOver()) return true;
    dispatch(clearProgressCreationState());
    if (!refusal) return false;
    const { reposted } = draft.post;
    const isOriginalGone = reposted && (await isGone(client, reposted.code));
    if (isSessionOver()) return true;
    Toast.error({
      text: isOriginalGone
        ? translate('activities:shared_activity_no_available')
        : getRefusedTextReason(refusal),
    });
    // The API refused the post, so it becomes a draft again.
    const post = isOriginalGone ? { ...draft.post, ...WITHOUT_ORIGINAL } : draft.post;
    dispatch(setPost({ ...draft, post, sent: undefined }));
    return true;
  }
};

const isGone = (client: QueryClient, code: string) =>
  fetchPost(client, code).then(
    (post) => !post,
    (error) => getGraphQlNativeErrorStatusCode(error) === NOT_FOUND,
  );

/** A client that runs the check before each request, and throws if it fails. */
const withCheck = (client: QueryClient, check: () => void): QueryClient =>
  Object.assign(Object.create(client), {
    async mutate(...question: Parameters<QueryClient['mutate']>) {
      check();
      return client.mutate(...question);
    },
    async query(...question: Parameters<QueryClient['query']>) {
      check();
      return client.query(...question);
    },
  });

/** Adds the last published post to the feed if it still waits for the feed to be opened. */
const showFinished = (client: QueryClient) => {
  const { code, progress } = services.store.getState().helpers.progressCreationState;
  if (progress === 100) addActivityToFeed(client, code, ActivityFilterType.RECENT);
};
