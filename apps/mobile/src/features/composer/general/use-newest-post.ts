/*
 * Fetches the stored copy of an edited post, merges it with the form through continueWith and puts
 * the result into the form, and into the editor if the text differs.
 */
import { Source } from '@korvane/delta';
import { useQueryClient } from '@korvane/query';
import { isEqual } from 'es-toolkit/predicate';
import { useEditorContext } from '../../../components/editor/editor-context';
import { useNewest } from '../../../hooks/use-newest';
import { continueWith } from '../newest-post';
import { usePostCreationContext } from '../post-creation-context';
import { fetchPost } from '../publishing/missing-pictures';

/** Continues an edit with the newest copy of the post. */
export const useNewestPost = () => {
  const client = useQueryClient();
  const editor = useEditorContext();
  const { post, handleChange } = usePostCreationContext();

  useNewest(
    async () => post.activity && fetchPost(client, post.activity.code),
    (newest) => {
      const form = continueWith(newest, post);
      handleChange(form);
      if (isEqual(form.description_delta, post.description_delta)) return;
      // The source isn't USER, so the preview listener doesn't take the new text for typing.
      editor.setContents(form.description_delta, Source.SILENT);
    },
  );
};
