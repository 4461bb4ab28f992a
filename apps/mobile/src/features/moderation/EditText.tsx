import { UPDATE_COMMENT } from '@korvane/activities';
import { parseTextFromApi, parseTextToApi } from '@korvane/delta';
import { type CommunityEntity, GET_PROFILE_DETAILS, MODERATE_PROFILE } from '@korvane/profile';
import type { QueryClient } from '@korvane/query';
import { stripHTML } from '@korvane/utils';
import { BigMentionInput } from '../../components/mentions/BigMentionInput';
import { EditEntityFrame } from './EditEntityFrame';
import type { EditEntityParams } from './edited-entity';
import { useEditEntity } from './use-edit-entity';

type CommentParams = Extract<EditEntityParams, { entityType: typeof CommunityEntity.COMMENT }>;
type BioParams = Extract<EditEntityParams, { entityType: typeof CommunityEntity.PROFILE }>;

export const EditComment = (params: CommentParams) => {
  const { id, message } = params.entity;
  const handleSubmit = (client: QueryClient, text: string) =>
    client.mutate(UPDATE_COMMENT, {
      variables: { id, payload: { message: parseTextToApi(text) } },
    });
  return (
    <EditText {...params} handleSubmit={handleSubmit} value={parseTextFromApi(message ?? '')} />
  );
};

export const EditBio = (params: BioParams) => {
  const { description, username } = params.profile;
  const handleSubmit = async (client: QueryClient, text: string) => {
    const profile = { description: stripHTML(text) };
    await client.mutate(MODERATE_PROFILE, { variables: { username, profile } });
    client.refetchQueries([GET_PROFILE_DETAILS]).catch(() => {});
  };
  return <EditText {...params} handleSubmit={handleSubmit} value={description ?? ''} />;
};

type Props = Pick<EditEntityParams, 'entityType' | 'profile'> &
  Parameters<typeof useEditEntity<string>>[0];

/** Edits a text without formats. */
const EditText = ({ entityType, profile, ...edit }: Props) => {
  const { handleChange, loading, onSubmit, value } = useEditEntity(edit);
  return (
    <EditEntityFrame
      disabled={value.trim() === ''}
      entityType={entityType}
      loading={loading}
      onSubmit={onSubmit}
      profile={profile}
    >
      <BigMentionInput disableMention name="text" onChange={handleChange} value={value} />
    </EditEntityFrame>
  );
};
