import { hasNotEmptyContent } from '@korvane/delta';
import { createId, Logger } from '@korvane/utils';
import { isEmptyObject, isEqual } from 'es-toolkit/predicate';
import { useEffect, useState } from 'react';
import { type ComposerParams, identifyPost } from '../../../components/composer/open-composer';
import { findKeptEdit, useKeptEdit } from '../../../hooks/use-kept-edit';
import {
  clearPost,
  type PostDraft,
  setPost,
  unsentPostSelector,
} from '../../../store/drafts-slice';
import { services } from '../../../store/services';
import { getInitialPost } from '../initial-post';
import { continueWith, getUnchanged } from '../newest-post';
import type { PostChange } from '../post-creation-context';
import type { PostForm } from '../post-form';
import { describePictures, forgetPictures, keepPictures, restorePictures } from './pictures';

/** Whether there is something worth keeping. */
const hasContent = ({ attachments, description_delta }: PostForm) =>
  hasNotEmptyContent(description_delta) || attachments.length > 0;

const isSameContent = (one: PostForm, other: PostForm) =>
  isEqual(one.description_delta, other.description_delta) &&
  isEqual(one.attachments.map(getId), other.attachments.map(getId));

const getId = ({ id }: { id: number }) => id;

/** Edited and shared posts are never drafts. */
const isExisting = ({ activity, reposted }: PostForm) =>
  Boolean(activity?.code) || Boolean(reposted);

/** A post that starts with contents of its own doesn't continue the draft, which stays stored. */
const findDraft = ({ activity, preSelected }: ComposerParams) =>
  activity || (preSelected && !isEmptyObject(preSelected))
    ? undefined
    : unsentPostSelector(services.store.getState());

/** The author is read at the start, because the session may end while the post is written. */
const begin = () => ({ id: createId(), accountId: services.store.getState().auth.user?.id });

const describePost = (post: PostForm): PostForm => ({
  ...post,
  attachments: describePictures(post.attachments),
});

/** The entry of this post in the stored drafts, which another window of the browser may change. */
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
      // Another window has changed or sent this draft, so this text becomes a draft of its own.
      if (!isOurs()) id = createId();
      known = describePost(post);
      dispatch(setPost({ id, accountId, post: known }));
    },
    clear() {
      if (isOurs()) dispatch(clearPost(id));
      known = undefined;
    },
    send(post: PostForm, hashtags: string[]) {
      // With the same ID, a post that another window has sent already isn't sent twice.
      if (find() && !isAsKnown()) id = createId();
      const sent = { ...find()?.sent, hashtags };
      dispatch(setPost({ id, accountId, post: describePost(post), sent }));
    },
  };
};

/**
 * The post that is being written. Each change is stored at once, so that no text is lost; those of
 * an edit or a share as `useKeepUnsaved` describes.
 */
export const usePostDraft = (params: ComposerParams) => {
  const [found] = useState(() => findDraft(params));
  const [place] = useState(() => createPlace(found));
  const [initial] = useState(() => getInitialPost(params, found?.post));
  const editKey = isExisting(initial) && !found ? `post ${identifyPost({ params })}` : undefined;
  const [kept] = useState(() => findKeptEdit<PostForm>(editKey));
  const [post, setForm] = useState(() => {
    if (!kept) return initial;
    return initial.activity ? continueWith(initial.activity, kept) : kept;
  });
  const [handleChange] = useState(() => (change: PostChange) => {
    setForm((form) => ({ ...form, ...(typeof change === 'function' ? change(form) : change) }));
  });
  const [isSent, setSent] = useState(false);

  useEffect(() => {
    const pictures = (found?.post ?? kept)?.attachments ?? [];
    if (pictures.length === 0) return;
    const show = (restored: PostForm['attachments']) =>
      setForm((form) => ({
        ...form,
        // The user may have added or removed others meanwhile.
        attachments: form.attachments.flatMap((shown) =>
          pictures.some(({ id }) => id === shown.id)
            ? restored.filter(({ id }) => id === shown.id)
            : shown,
        ),
      }));
    restorePictures(pictures).then(show, Logger.error);
  }, [found, kept]);

  // A share that the server refused was stored, and continues as a draft.
  const isDraft = Boolean(found) || !isExisting(initial);
  // The text that a post about an instrument starts with doesn't count as written.
  const isWritten = hasContent(post) && (Boolean(found) || !isSameContent(post, initial));
  useEffect(() => {
    if (!isDraft || isSent) return;
    keepPictures(post.attachments);
    if (isWritten) place.keep(post);
    else place.clear();
  }, [place, post, isDraft, isSent, isWritten]);

  /** Whether leaving has to keep or discard something. */
  const isUnsent = !isSent && (isDraft ? isWritten : !isEqual(post, getUnchanged(post) ?? initial));
  useKeptEdit({
    key: editKey,
    isUnsaved: isUnsent,
    getChanges() {
      keepPictures(post.attachments);
      return describePost(post);
    },
  });

  return {
    post,
    handleChange,
    /** Whether the post can be left and continued later. */
    isDraft,
    isUnsent,
    /** Deletes what was written. */
    discard() {
      setSent(true);
      forgetPictures(post.attachments);
      if (isDraft) place.clear();
    },
    /** Stores the post as sent. It is published in the background, even if this screen closes. */
    async send(contents: PostForm['description_delta'], hashtags: string[]) {
      await keepPictures(post.attachments);
      setSent(true);
      place.send({ ...post, description_delta: contents }, hashtags);
    },
  };
};
