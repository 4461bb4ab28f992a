import { ALLOWED_REACTIONS } from '@korvane/activities';

export type ReactingEntity = {
  id: number;
  reactions?: readonly { reaction_type: string; count: number }[] | null;
  /** The user's own reaction. */
  profile_reactions?: readonly { reaction_type: string }[] | null;
};

/** The reactions in the bar of a post or comment. */
export const parseEntityReactions = ({ reactions, profile_reactions }: ReactingEntity) =>
  ALLOWED_REACTIONS.map(({ key, value }) => ({
    key,
    type: key,
    value,
    count: reactions?.find(({ reaction_type }) => reaction_type === key)?.count ?? 0,
    selected: Boolean(profile_reactions?.some(({ reaction_type }) => reaction_type === key)),
  }));
