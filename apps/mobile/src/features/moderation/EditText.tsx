/*
 * Edits comments and bios, which are plain texts. Both editors only describe to `useEditEntity`
 * how their text is loaded, tidied and saved, and then share one view with a text field. The hook
 * compares texts in the form that `getText` returns, so loading and saving have to convert in
 * opposite directions.
 */
import { UPDATE_COMMENT } from '@korvane/activities';
import { parseTextFromApi, parseTextToApi } from '@korvane/delta';
import { type CommunityEntity, GET_PROFILE_DETAILS, MODERATE_PROFILE } from '@korvane/profile';
import { lookUp } from '@korvane/query';
import { stripHTML } from '@korvane/utils';
import { fetchComment } from '../../components/comments/fetch-comment';
import { BigMentionInput } from '../../components/mentions/BigMentionInput';
import { EditEntityFrame } from './EditEntityFrame';
import type { EditEntityParams } from './edited-entity';
import { useEditEntity } from './use-edit-entity';

type CommentParams = Extract<EditEntityParams, { entityType: typeof CommunityEntity.COMMENT }>;
type BioParams = Extract<EditEntityParams, { entityType: typeof CommunityEntity.PROFILE }>;

export const EditComment = ({ entity, ...params }: CommentParams) => {
  const { id } = entity;
  const edit = useEditEntity<typeof entity, string>({
    entity,
    load: (client) => fetchComment(client, id),
    getText: ({ message }) => parseTextFromApi(message ?? ''),
    // If "Hi" is stored and the moderator writes "Hi ", the tidied text equals the stored one and
    // nothing is sent.
    tidy: (text) => text.trim(),
    saveText: (client, text) =>
      client.mutate(UPDATE_COMMENT, {
        variables: { id, payload: { message: parseTextToApi(text) } },
      }),
  });
  return <EditText {...params} edit={edit} />;
};

export const EditBio = (params: BioParams) => {
  const { username } = params.profile;
  // A bio has no entity of its own: the description in the author's profile is the text to start
  // with.
  const edit = useEditEntity<{ description?: string | null }, string>({
    entity: params.profile,
    // If no profile is returned, the hook goes on with the newest one it has.
    async load(client) {
      const variables = { username };
      const { data } = await client.query(GET_PROFILE_DETAILS, { ...lookUp(), variables });
      return data?.profile;
    },
    getText: ({ description }) => description ?? '',
    tidy: stripHTML,
    // Only the mutation can make the save fail. The refetch isn't awaited and its errors are
    // dropped, because the bio is already stored by then.
    async saveText(client, description) {
      await client.mutate(MODERATE_PROFILE, { variables: { username, profile: { description } } });
      client.refetchQueries([GET_PROFILE_DETAILS]).catch(() => {});
    },
  });
  return <EditText {...params} edit={edit} />;
};

type Props = Pick<EditEntityParams, 'entityType' | 'profile'> & {
  /**
   * The view uses nothing of the entity, so the results for comments and bios both fit this type.
   */
  edit: ReturnType<typeof useEditEntity<unknown, string>>;
};

/** Edits a text without formats. */
const EditText = ({ edit, entityType, profile }: Props) => {
  // A text of spaces alone counts as empty and disables the button, so neither a comment nor a bio
  // can be blanked here.
  const { handleChange, loading, onSubmit, question, value } = edit;
  return (
    <EditEntityFrame
      disabled={value.trim() === ''}
      entityType={entityType}
      loading={loading}
      onSubmit={onSubmit}
      profile={profile}
    >
      <BigMentionInput disableMention name="text" onChange={handleChange} value={value} />
      {question}
    </EditEntityFrame>
  );
};
