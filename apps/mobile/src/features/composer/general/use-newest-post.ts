import { Source } from '@korvane/delta';
import { getRefusalText } from '@korvane/profile';
import { useQueryClient } from '@korvane/query';
import { Logger, Toast, useAbortableEffect } from '@korvane/utils';
import { isEqual } from 'es-toolkit/predicate';
import { useEffectEvent } from 'react';
import { useEditorContext } from '../../../components/editor/editor-context';
import { continueWith } from '../newest-post';
import { usePostCreationContext } from '../post-creation-context';
import type { EditedPost } from '../post-form';
import { fetchPost } from '../publishing/missing-pictures';

/**
 * Loads the edited post, because the list in which it was chosen may be old. Until then, and without
 * a network, the composer shows what the list contains.
 */
export const useNewestPost = () => {
  const client = useQueryClient();
  const editor = useEditorContext();
  const { post, handleChange } = usePostCreationContext();
  const code = post.activity?.code;

  const show = useEffectEvent((newest: EditedPost) => {
    const form = continueWith(newest, post);
    handleChange(form);
    if (isEqual(form.description_delta, post.description_delta)) return;
    editor.setContents(form.description_delta, Source.SILENT);
  });
  useAbortableEffect(
    (signal) => {
      if (!code) return;
      fetchPost(client, code).then(
        (newest) => {
          if (newest && !signal.aborted) show(newest);
        },
        (error) => {
          Logger.error(error);
          // Another device may have deleted the post. Without a network, nothing needs to be said yet.
          const reason = getRefusalText(error);
          if (reason && !signal.aborted) Toast.error({ text: reason });
        },
      );
    },
    [client, code],
  );
};
