/*
 * Chooses the editor that fits the kind of content. Each comparison also narrows the type of
 * `params`, so every editor gets exactly its own parameters.
 */
import { CommunityEntity } from '@korvane/profile';
import { makeScreen } from '../../navigation/make-screen';
import { EditActivity } from './EditActivity';
import { EditBio, EditComment } from './EditText';
import type { EditEntityParams } from './edited-entity';

const EditEntity = (params: EditEntityParams) => {
  if (params.entityType === CommunityEntity.ACTIVITY) return <EditActivity {...params} />;
  if (params.entityType === CommunityEntity.COMMENT) return <EditComment {...params} />;
  if (params.entityType === CommunityEntity.PROFILE) return <EditBio {...params} />;
  // An unknown entity type gives an empty screen.
  return null;
};

/** Lets a moderator edit what another member has written. */
export const EditEntityScreen = makeScreen(EditEntity);
