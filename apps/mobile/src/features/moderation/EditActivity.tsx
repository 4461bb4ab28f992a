import { getValidDelta, trimStartDelta } from '@korvane/delta';
import type { CommunityEntity } from '@korvane/profile';
import type { QueryClient } from '@korvane/query';
import { RStyleSheet } from '@korvane/ui-kit';
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { Editor } from '../../components/editor/Editor';
import { useEditorContext, withEditor } from '../../components/editor/editor-context';
import { useSetupScroll } from '../../components/editor/use-setup-scroll';
import { Attachments } from '../../components/post-card/Attachments';
import { removeMedia } from '../composer/publishing/manage-media';
import { UPDATE_ACTIVITY_BY_MODERATOR } from './documents';
import { EditEntityFrame } from './EditEntityFrame';
import type { EditEntityParams } from './edited-entity';
import { useEditEntity } from './use-edit-entity';

type Params = Extract<EditEntityParams, { entityType: typeof CommunityEntity.ACTIVITY }>;

/** Edits a post with its formats. Its pictures can be removed. */
export const EditActivity = withEditor(({ entity, entityType, profile }: Params) => {
  const editor = useEditorContext();
  const scrollProps = useSetupScroll();
  const { code, description, description_delta } = entity;
  const media = entity.media ?? [];
  const [text] = useState(() => getValidDelta(description_delta, description ?? ''));

  const handleSubmit = async (client: QueryClient, attachments: typeof media) => {
    // Waits for the last changes from the editor.
    const { contents } = await editor.finish();
    await client.mutate(UPDATE_ACTIVITY_BY_MODERATOR, {
      variables: { code, payload: { description_delta: trimStartDelta(contents) } },
    });
    const removed = media.filter((picture) => !attachments.includes(picture));
    await Promise.all(removed.map(({ id }) => removeMedia(client, id, code)));
  };
  const { handleChange, loading, onSubmit, value } = useEditEntity({ handleSubmit, value: media });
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
        <Editor disableMention value={text}>
          <Attachments
            attachments={value}
            onClose={(id) => handleChange(value.filter((attachment) => attachment.id !== id))}
          />
        </Editor>
      </ScrollView>
    </EditEntityFrame>
  );
});

const styles = RStyleSheet.create({ content: { flexGrow: 1 } });
