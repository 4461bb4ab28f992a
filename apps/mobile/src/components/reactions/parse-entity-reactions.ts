import { ALLOWED_REACTIONS } from '@korvane/activities';

export type ReactingEntity = {
  id: number;
  reactions?: readonly { reaction_type: string; count: number }[] | null;
  /** One's own. */
  profile_reactions?: readonly { reaction_type: string }[] | null;
};

/** What the bar offers for a post or a comment. */
export const parseEntityReactions = ({ reactions, profile_reactions }: ReactingEntity) =>
  ALLOWED_REACTIONS.map(({ key, value }) => ({
    key,
    type: key,
    value,
    count: reactions?.find(({ reaction_type }) => reaction_type === key)?.count ?? 0,
    selected: Boolean(profile_reactions?.some(({ reaction_type }) => reaction_type === key)),
  }));
