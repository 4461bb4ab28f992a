import { ActivityFilterType, addActivityToFeed } from '@korvane/activities';
import { CustomActivityType } from '@korvane/gql';
import { network, otherWindows } from '@korvane/platform';
import { getGraphQlNativeErrorStatusCode, isAnswerMissing, type QueryClient } from '@korvane/query';
import { translate } from '@korvane/translations';
import { includes, Logger, Toast } from '@korvane/utils';
import { announce } from '../../../controls/announce';
import {
  clearPost,
  markAsked,
  type PostDraft,
  sentPostSelector,
  setPost,
} from '../../../store/drafts-slice';
import { clearProgressCreationState, setProgressCreationState } from '../../../store/helpers-slice';
import { services } from '../../../store/services';
import { forgetPictures } from '../drafts/pictures';
import { createActivity } from './create-activity';
import { fetchPost } from './missing-pictures';
import { getRefusedTextReason } from './refused-text';

const NEXT_ATTEMPT_MS = 15_000;

const NOT_FOUND = 404;

/** Turns a share into a plain post after its original was deleted. */
const WITHOUT_ORIGINAL = { reposted: null, activity_type: CustomActivityType.GENERAL_QUESTION };

let isSending = false;

/** Publishes the sent posts one by one. Calls `onDelay` if one has to wait. */
export const sendPosts = async (client: QueryClient, onDelay?: () => void) => {
  if (isSending) return;
  isSending = true;
  const findNext = () => sentPostSelector(services.store.getState());
  // A lock, because all windows of a browser have the same posts to send.
  const sending = otherWindows.alone('korvane.posts', async () => {
    let draft = findNext();
    while (draft && (await sendPost(client, draft))) draft = findNext();
  });
  await sending.catch(Logger.error);
  isSending = false;
  if (!findNext()) return;
  onDelay?.();
  // Without a network, `useSentPosts` continues when it is back.
  if (network.isOnline()) setTimeout(() => sendPosts(client), NEXT_ATTEMPT_MS);
};

/** Returns false if the post has to be sent again, because the result of the request is unknown. */
const sendPost = async (client: QueryClient, draft: PostDraft): Promise<boolean> => {
  const { dispatch, getState, subscribe } = services.store;
  const { token } = getState().auth;
  const isSessionOver = () => getState().auth.token !== token;
  const checkSession = () => {
    if (isSessionOver()) throw new Error("The post's author has signed out.");
  };
  const tell = (progress: Parameters<typeof setProgressCreationState>[0]) => {
    checkSession();
    dispatch(setProgressCreationState(progress));
  };
  // After a sign-out, a request under way stays pending, and the next author's posts would wait for
  // it.
  let stopWaiting = () => {};
  const signOut = new Promise<never>((_, reject) => {
    stopWaiting = subscribe(() => {
      if (isSessionOver()) reject(new Error("The post's author has signed out."));
    });
  });
  showFinished(client);
  dispatch(markAsked({ id: draft.id, since: Date.now() }));
  try {
    const sending = createActivity({ client: withCheck(client, checkSession), draft, tell });
    const missing = await Promise.race([sending, signOut]);
    dispatch(clearPost(draft.id));
    forgetPictures(draft.post.attachments.filter((picture) => !includes(missing, picture)));
    tell({ progress: 100 });
    announce(translate('activities:post_published'));
    return true;
  } catch (error) {
    Logger.error(error);
    // The remaining posts are sent when their author signs in again. Others see no message.
    if (isSessionOver()) return true;
    dispatch(clearProgressCreationState());
    if (isAnswerMissing(error) || !network.isOnline()) return false;
    const { reposted } = draft.post;
    const isOriginalGone = reposted && (await isGone(client, reposted.code));
    Toast.error({
      text: isOriginalGone
        ? translate('activities:shared_activity_no_available')
        : getRefusedTextReason(error),
    });
    // The API refused the post, so it becomes a draft again.
    const post = isOriginalGone ? { ...draft.post, ...WITHOUT_ORIGINAL } : draft.post;
    dispatch(setPost({ ...draft, post, sent: undefined }));
    return true;
  } finally {
    stopWaiting();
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
