/*
 * Shows the author and a description of the entity, and opens the entity on a press. The
 * navigation goes through useAuthPermission.
 */
import { useAuthPermission } from '../../components/GuestSheet/use-auth-permission';
import { ProfileHeaderInfo } from '../../components/people/ProfileHeaderInfo';
import { ROUTE } from '../../navigation/route';
import { useNavigation } from '../../navigation/use-navigation';
import { getDescription } from './descriptions/get-description';
import { isComment, type ReactionsEntity } from './use-reactions-entity-query';

const { POST_DETAILS, THREAD } = ROUTE.SHARED_ROUTES.ACTIVITY;

/** The author of the post or comment, with a link to it. */
export const PageHeader = ({ entity }: { entity: ReactionsEntity }) => {
  const { push } = useNavigation();
  // A comment opens the thread with its own ID as parent and its activity as code; a post opens
  // its details by its own code.
  const open = useAuthPermission(() =>
    isComment(entity)
      ? push(THREAD, { parent: entity.id, code: entity.activity })
      : push(POST_DETAILS, { code: entity.code }),
  );
  return (
    <ProfileHeaderInfo
      description={getDescription(entity)}
      onPress={open}
      profile={entity.profile}
    />
  );
};
