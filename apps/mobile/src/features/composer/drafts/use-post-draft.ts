import { hasNotEmptyContent } from '@korvane/delta';
import { createId, Logger } from '@korvane/utils';
import { isEmptyObject } from 'es-toolkit/predicate';
import { useEffect, useState } from 'react';
import type { ComposerParams } from '../../../components/composer/open-composer';
import { clearPost, setPost, unsentPostSelector } from '../../../store/drafts-slice';
import { services } from '../../../store/services';
import { getInitialPost } from '../initial-post';
import type { PostForm } from '../post-form';
import { describePictures, forgetPictures, keepPictures, restorePictures } from './pictures';

/** There is something that nobody wants to write twice. */
const hasContent = ({ attachments, description_delta }: PostForm) =>
  hasNotEmptyContent(description_delta) || attachments.length > 0;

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

/** The post that is being written. Whatever is new in it outlives the application at any moment. */
export const usePostDraft = (params: ComposerParams) => {
  const [found] = useState(() => findDraft(params));
  const [{ id, accountId }] = useState(() => found ?? begin());
  const [post, setForm] = useState(() => getInitialPost(params, found?.post));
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
  const isDraft = !isSent && (Boolean(found) || !isExisting(post));
  useEffect(() => {
    if (!isDraft) return;
    keepPictures(post.attachments);
    const draft = { id, accountId, post: describePost(post) };
    services.store.dispatch(hasContent(post) ? setPost(draft) : clearPost(id));
  }, [id, accountId, post, isDraft]);

  return {
    post,
    handleChange,
    /** There is something to keep or to discard. */
    isUnsent: isDraft && hasContent(post),
    /** Forgets what was written. */
    discard() {
      setSent(true);
      services.store.dispatch(clearPost(id));
      forgetPictures(post.attachments);
    },
    /** Hands it over, to be sent whatever becomes of this screen. */
    async send(contents: PostForm['description_delta'], hashtags: string[]) {
      await keepPictures(post.attachments);
      setSent(true);
      const written = describePost({ ...post, description_delta: contents });
      services.store.dispatch(setPost({ id, accountId, post: written, sent: { hashtags } }));
    },
  };
};
