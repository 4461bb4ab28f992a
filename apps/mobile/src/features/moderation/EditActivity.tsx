/*
 * Lets a moderator change the formatted text of a post and remove pictures. `useEditEntity` holds
 * the text and runs the save, while the editor reports each change to it through `handleChange`.
 * Removed pictures are only collected here until the save has dealt with the text. The post is
 * then fetched once more.
 */
import { type Delta, getValidDelta, Source, trimStartDelta } from '@korvane/delta';
import type { CommunityEntity } from '@korvane/profile';
import { RStyleSheet } from '@korvane/ui-kit';
import { Logger } from '@korvane/utils';
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { Editor } from '../../components/editor/Editor';
import { useEditorContext, withEditor } from '../../components/editor/editor-context';
import { useSetupScroll } from '../../components/editor/use-setup-scroll';
import { Attachments } from '../../components/post-card/Attachments';
import { removeMedia } from '../composer/publishing/manage-media';
import { fetchPost } from '../composer/publishing/missing-pictures';
import { UPDATE_ACTIVITY_BY_MODERATOR } from './documents';
import { EditEntityFrame } from './EditEntityFrame';
import type { EditEntityParams } from './edited-entity';
import { useEditEntity } from './use-edit-entity';

/**
 * Narrows the parameters to those of a post, so `entity` is present and has a `code`.
 */
type Params = Extract<EditEntityParams, { entityType: typeof CommunityEntity.ACTIVITY }>;

/** Edits a post with its formats. Its pictures can be removed. */
export const EditActivity = withEditor(({ entity, entityType, profile }: Params) => {
  const editor = useEditorContext();
  const scrollProps = useSetupScroll();
  const { code } = entity;
  // The ids of pictures that are hidden on this screen. The server deletes them only on saving, so
  // cancelling keeps them.
  const [removed, setRemoved] = useState<readonly number[]>([]);
  const { handleChange, loading, newest, onSubmit, question, value } = useEditEntity<
    typeof entity,
    Delta
  >({
    entity,
    load: (client) => fetchPost(client, code),
    getText: ({ description, description_delta }) =>
      getValidDelta(description_delta, description ?? ''),
    // The hook calls this after it has taken over a newer text itself. The editor needs it because
    // its contents are set through the context.
    showText: (text) => editor.setContents(text, Source.SILENT),
    finish: editor.finish,
    tidy: trimStartDelta,
    saveText: (client, text) =>
      client.mutate(UPDATE_ACTIVITY_BY_MODERATOR, {
        variables: { code, payload: { description_delta: text } },
      }),
    // Also runs if the text is unchanged: with `removed` as [4, 7] and the old text, no text is
    // sent but two pictures are removed. A failed removal rejects the save, which keeps the screen
    // open. The fetch afterwards isn't awaited, so its failure is only logged.
    async saveRest(client) {
      await Promise.all(removed.map((id) => removeMedia(client, id, code)));
      // The answer to the change contains neither the previews of links nor the hashtags.
      fetchPost(client, code).catch(Logger.error);
    },
  });
  // The pictures come from `newest`, which may be replaced by a later answer of the server.
  // Filtering on each render keeps a removed picture from coming back with it. While saving,
  // pictures have no close action, so `removed` can't change under the running save.
  return (
    <EditEntityFrame
      entityType={entityType}
      loading={loading}
      onSubmit={onSubmit}
      profile={profile}
    >
      <ScrollView
        {...scrollProps}
        contentContainerStyle={styles.content}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
      >
        <Editor disableMention onChange={handleChange} value={value}>
          <Attachments
            attachments={newest.media?.filter(({ id }) => !removed.includes(id)) ?? []}
            onClose={loading ? undefined : (id) => setRemoved([...removed, id])}
          />
        </Editor>
      </ScrollView>
      {question}
    </EditEntityFrame>
  );
});

const styles = RStyleSheet.create({ content: { flexGrow: 1 } });
