import { CustomActivityType, SystemActivityType } from '@korvane/gql';
import { createEnumTypeguard } from '@korvane/utils';
import { isComment, type ReactionsEntity } from '../use-reactions-entity-query';
import { Comment } from './Comment';
import { CustomActivity } from './CustomActivity';
import { SystemActivity } from './SystemActivity';

const isCustom = createEnumTypeguard(CustomActivityType);
const isSystem = createEnumTypeguard(SystemActivityType);

/** Describes the post or comment in one line. */
export const getDescription = (entity: ReactionsEntity) => {
  if (isComment(entity)) return <Comment {...entity} />;
  if (isCustom(entity.activity_type)) return <CustomActivity activity={entity} />;
  if (isSystem(entity.activity_type)) return <SystemActivity activity={entity} />;
  return null;
};
