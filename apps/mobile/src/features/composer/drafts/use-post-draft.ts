import { hasNotEmptyContent } from '@korvane/delta';
import { createId, Logger } from '@korvane/utils';
import { isEmptyObject, isEqual } from 'es-toolkit/predicate';
import { useEffect, useState } from 'react';
import type { ComposerParams } from '../../../components/composer/open-composer';
import {
  clearPost,
  type PostDraft,
  setPost,
  unsentPostSelector,
} from '../../../store/drafts-slice';
import { services } from '../../../store/services';
import { getInitialPost } from '../initial-post';
import type { PostForm } from '../post-form';
import { describePictures, forgetPictures, keepPictures, restorePictures } from './pictures';

/** There is something that nobody wants to write twice. */
const hasContent = ({ attachments, description_delta }: PostForm) =>
  hasNotEmptyContent(description_delta) || attachments.length > 0;

const isSameContent = (one: PostForm, other: PostForm) =>
  isEqual(one.description_delta, other.description_delta) &&
  isEqual(one.attachments.map(getId), other.attachments.map(getId));

const getId = ({ id }: { id: number }) => id;

/** Edited and shared posts are never drafts. */
const isExisting = ({ activity, reposted }: PostForm) =>
  Boolean(activity?.code) || Boolean(reposted);

/** Another post may wait unsent while one is begun from somewhere else; that one stays. */
const findDraft = ({ activity, preSelected }: ComposerParams) =>
  activity || (preSelected && !isEmptyObject(preSelected))
    ? undefined
    : unsentPostSelector(services.store.getState());

/** Whoever begins a post remains its author, also when their session ends with its screen. */
const begin = () => ({ id: createId(), accountId: services.store.getState().auth.user?.id });

const describePost = (post: PostForm): PostForm => ({
  ...post,
  attachments: describePictures(post.attachments),
});

/** The place of a post among the drafts, in which another window of the browser may write, too. */
const createPlace = (found: PostDraft | undefined) => {
  let { id, accountId } = found ?? begin();
  let known = found?.post;
  const { dispatch, getState } = services.store;
  const find = () => getState().drafts.posts.find((draft) => draft.id === id);
  const isAsKnown = (stored = find()?.post) =>
    stored && known ? isSameContent(stored, known) : stored === known;
  const isOurs = () => isAsKnown() && !find()?.sent;
  return {
    keep(post: PostForm) {
      // What became of it elsewhere stays, and this one goes its own way.
      if (!isOurs()) id = createId();
      known = describePost(post);
      dispatch(setPost({ id, accountId, post: known }));
    },
    clear() {
      if (isOurs()) dispatch(clearPost(id));
      known = undefined;
    },
    send(post: PostForm, hashtags: string[]) {
      // Under its own name, a post that another window has sent isn't sent twice.
      if (find() && !isAsKnown()) id = createId();
      dispatch(setPost({ id, accountId, post: describePost(post), sent: { hashtags } }));
    },
  };
};

/** The post that is being written. Whatever is new in it outlives the application at any moment. */
export const usePostDraft = (params: ComposerParams) => {
  const [found] = useState(() => findDraft(params));
  const [place] = useState(() => createPlace(found));
  const [initial] = useState(() => getInitialPost(params, found?.post));
  const [post, setForm] = useState(initial);
  const [handleChange] = useState(() => (change: Partial<PostForm>) => {
    setForm((form) => ({ ...form, ...change }));
  });
  const [isSent, setSent] = useState(false);

  useEffect(() => {
    const pictures = found?.post.attachments ?? [];
    if (pictures.length === 0) return;
    restorePictures(pictures).then((attachments) => handleChange({ attachments }), Logger.error);
  }, [found, handleChange]);

  // A share that was refused is a draft, too.
  const isDraft = Boolean(found) || !isExisting(initial);
  // Nobody has written what a post about an instrument begins with.
  const isWritten = hasContent(post) && (Boolean(found) || !isSameContent(post, initial));
  useEffect(() => {
    if (!isDraft || isSent) return;
    keepPictures(post.attachments);
    if (isWritten) place.keep(post);
    else place.clear();
  }, [place, post, isDraft, isSent, isWritten]);

  return {
    post,
    handleChange,
    /** It can be left and written on later. */
    isDraft,
    /** There is something to keep or to discard. */
    isUnsent: !isSent && (isDraft ? isWritten : !isEqual(post, initial)),
    /** Forgets what was written. */
    discard() {
      setSent(true);
      if (!isDraft) return;
      place.clear();
      forgetPictures(post.attachments);
    },
    /** Hands it over, to be sent whatever becomes of this screen. */
    async send(contents: PostForm['description_delta'], hashtags: string[]) {
      await keepPictures(post.attachments);
      setSent(true);
      place.send({ ...post, description_delta: contents }, hashtags);
    },
  };
};
