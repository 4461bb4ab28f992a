import { createContext, useContext } from 'react';
import type { usePostDraft } from './use-post-draft';

type Draft = Pick<ReturnType<typeof usePostDraft>, 'discard' | 'isDraft' | 'isUnsent' | 'send'>;

/** Sends or discards the post that is being written. */
export const PostDraftContext = createContext<Draft>({
  isDraft: false,
  isUnsent: false,
  discard() {},
  async send() {},
});

export const usePostDraftContext = () => useContext(PostDraftContext);
