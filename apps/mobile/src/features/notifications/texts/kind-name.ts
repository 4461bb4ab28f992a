import type { NotificationType } from '@korvane/notifications';
import { toLowerCase } from '@korvane/utils';

/** Kinds whose texts don't follow the pattern `notifications:<kind>`. */
type Composed =
  | 'AUTOMATIC_TRANSACTION_CREATED'
  | 'COMMENTED_ACTIVITY_COMMENTED_BY_FOLLOWING'
  | 'COMMENTED_ACTIVITY_COMMENTED_BY_X_OTHERS'
  | 'CUSTOM'
  | 'REACTED_ON_ACTIVITY'
  | 'REACTED_ON_COMMENT'
  | 'WARNING_FROM_MODERATOR';

/** The name of a kind in the keys of its texts. A new kind without texts is a type error. */
export const getKindName = <Type extends NotificationType>(type: Type) =>
  toLowerCase(type) as Lowercase<Exclude<Type, Composed>>;
