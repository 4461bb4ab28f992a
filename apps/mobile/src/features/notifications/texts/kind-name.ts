import type { NotificationType } from '@korvane/notifications';
import { toLowerCase } from '@korvane/utils';

/** Kinds whose rows put their words together themselves. */
type Composed =
  | 'AUTOMATIC_TRANSACTION_CREATED'
  | 'COMMENTED_ACTIVITY_COMMENTED_BY_FOLLOWING'
  | 'COMMENTED_ACTIVITY_COMMENTED_BY_X_OTHERS'
  | 'CUSTOM'
  | 'REACTED_ON_ACTIVITY'
  | 'REACTED_ON_COMMENT'
  | 'WARNING_FROM_MODERATOR';

/** A kind as its texts are named after it. A new kind without texts doesn't compile. */
export const getKindName = <Type extends NotificationType>(type: Type) =>
  toLowerCase(type) as Lowercase<Exclude<Type, Composed>>;
