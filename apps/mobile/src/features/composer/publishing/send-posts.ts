import { ActivityFilterType, addActivityToFeed } from '@korvane/activities';
import { network } from '@korvane/platform';
import { isAnswerMissing, type QueryClient } from '@korvane/query';
import { Logger, Toast } from '@korvane/utils';
import { clearPost, type PostDraft, sentPostSelector, setPost } from '../../../store/drafts-slice';
import { clearProgressCreationState, setProgressCreationState } from '../../../store/helpers-slice';
import { services } from '../../../store/services';
import { forgetPictures } from '../drafts/pictures';
import { createActivity } from './create-activity';

const NEXT_ATTEMPT_MS = 15_000;

let isSending = false;

/** Brings to the API what was written, one post after the other; tells when one has to wait. */
export const sendPosts = async (client: QueryClient, onDelay?: () => void) => {
  if (isSending) return;
  isSending = true;
  const { store } = services;
  let draft = sentPostSelector(store.getState());
  while (draft && (await sendPost(client, draft))) draft = sentPostSelector(store.getState());
  isSending = false;
  if (draft) onDelay?.();
  // Without a network, its return is the next occasion.
  if (draft && network.isOnline()) setTimeout(() => sendPosts(client), NEXT_ATTEMPT_MS);
};

/** False when the post has to be sent once more, since nobody knows what became of it. */
const sendPost = async (client: QueryClient, draft: PostDraft): Promise<boolean> => {
  const { dispatch, getState } = services.store;
  const { token } = getState().auth;
  const isSessionOver = () => getState().auth.token !== token;
  const checkSession = () => {
    if (isSessionOver()) throw new Error('Its author has signed out.');
  };
  const tell = (progress: Parameters<typeof setProgressCreationState>[0]) => {
    checkSession();
    dispatch(setProgressCreationState(progress));
  };
  showFinished(client);
  try {
    const missing = await createActivity({
      client: withCheck(client, checkSession),
      draft,
      languages: getState().settings.feedLanguages,
      tell,
    });
    if (missing > 0) Toast.error();
    dispatch(clearPost(draft.id));
    forgetPictures(draft.post.attachments);
    tell({ progress: 100 });
    return true;
  } catch (error) {
    Logger.error(error);
    // The rest goes out when its author is back; whoever is here now hears nothing of it.
    if (isSessionOver()) return true;
    dispatch(clearProgressCreationState());
    if (isAnswerMissing(error) || !network.isOnline()) return false;
    Toast.error();
    // It was refused, and is a draft again.
    dispatch(setPost({ ...draft, sent: undefined }));
    return true;
  }
};

/** Asks the API for nothing any more once the check fails. */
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

/** The last one may still wait for a feed in which somebody sees it arrive. */
const showFinished = (client: QueryClient) => {
  const { code, progress } = services.store.getState().helpers.progressCreationState;
  if (progress === 100) addActivityToFeed(client, code, ActivityFilterType.RECENT);
};
