import { type Translate, toUncheckedKey } from '@korvane/translations';
import { createEnumTypeguard, Logger } from '@korvane/utils';

/** The codes that the API uses. */
export const ReactionType = {
  THINKING: ':thinking:',
  SHAKA: ':shaka:',
  THUMBS_UP: ':thumbs_up:',
  HEAR_NO_EVIL: ':hear-no-evil:',
  GORILLA: ':gorilla:',
  LOUDLY_CRYING_FACE: ':loudly-crying-face:',
  MONEY_MOUTH: ':money-mouth:',
  MONEY_WITH_WINGS: ':money-with-wings:',
  SOS: ':sos:',
  JOY: ':face_with_tears_of_joy:',
  CLOWN_FACE: ':clown-face:',
  SKULL_AND_CROSSBONES: ':skull-and-crossbones:',
  ROCKET: ':rocket:',
  RED_HEART: ':red-heart:',
} as const;
export type ReactionType = (typeof ReactionType)[keyof typeof ReactionType];

export const REACTIONS: Readonly<Record<ReactionType, { value: string }>> = {
  [ReactionType.THINKING]: { value: '🤔' },
  [ReactionType.SHAKA]: { value: '🤙🏻' },
  [ReactionType.THUMBS_UP]: { value: '👍' },
  [ReactionType.HEAR_NO_EVIL]: { value: '🙉' },
  [ReactionType.GORILLA]: { value: '🦍' },
  [ReactionType.LOUDLY_CRYING_FACE]: { value: '😭' },
  [ReactionType.MONEY_MOUTH]: { value: '🤑' },
  [ReactionType.MONEY_WITH_WINGS]: { value: '💸' },
  [ReactionType.SOS]: { value: '🆘' },
  [ReactionType.JOY]: { value: '😂' },
  [ReactionType.CLOWN_FACE]: { value: '🤡' },
  // Without these variation selectors, some systems show the two emojis in black and white.
  [ReactionType.SKULL_AND_CROSSBONES]: { value: `\u2620${'\uFE0F'.repeat(4)}` },
  [ReactionType.ROCKET]: { value: '🚀' },
  [ReactionType.RED_HEART]: { value: '\u2764\uFE0F' },
};

/** The reactions that users can choose. Others may still be received from the API. */
export const ALLOWED_REACTIONS = [
  ReactionType.THUMBS_UP,
  ReactionType.GORILLA,
  ReactionType.LOUDLY_CRYING_FACE,
  ReactionType.JOY,
  ReactionType.SOS,
  ReactionType.ROCKET,
  ReactionType.RED_HEART,
].map((key) => ({ key, ...REACTIONS[key] }));

export const ALLOWED_REACTIONS_MAP: Readonly<Partial<typeof REACTIONS>> = Object.fromEntries(
  ALLOWED_REACTIONS.map(({ key, value }) => [key, { value }]),
);

/** The filter for all types of reactions. */
export const ALL_REACTIONS = 'ALL_REACTIONS';

export const isValidReaction = createEnumTypeguard(ReactionType);

export interface ReactionCount {
  reaction_type: string;
  count: number;
}

type Counts = readonly ReactionCount[];

export const incrementOrCreateReaction = (reactions: Counts, code: string): ReactionCount[] =>
  reactions.some(({ reaction_type }) => reaction_type === code)
    ? addToCount(reactions, code, 1)
    : [...reactions, { reaction_type: code, count: 1 }];

export const decrementOrRemoveReaction = (reactions: Counts, code: string): ReactionCount[] =>
  addToCount(reactions, code, -1).filter(({ count }) => count !== 0);

const addToCount = (reactions: Counts, code: string, change: number) =>
  reactions.map((reaction) =>
    reaction.reaction_type === code ? { ...reaction, count: reaction.count + change } : reaction,
  );

interface Addition {
  reaction: string;
  /** The member's previous reaction, because each member has only one. */
  reactionToReplace?: string | null;
}

export const addReact = (reactions: Counts, { reaction, reactionToReplace }: Addition) =>
  incrementOrCreateReaction(
    reactionToReplace ? decrementOrRemoveReaction(reactions, reactionToReplace) : reactions,
    reaction,
  );

export const removeReact = (reactions: Counts, { reaction }: Pick<Addition, 'reaction'>) =>
  decrementOrRemoveReaction(reactions, reaction);

export type OwnReactions = readonly { reaction_type: string }[] | null | undefined;

export const getSelfReaction = (own: OwnReactions) => own?.[0] ?? null;

export const getSelfReactionType = (own: OwnReactions): ReactionType | null => {
  const code = getSelfReaction(own)?.reaction_type;
  if (code === undefined || isValidReaction(code)) return code ?? null;
  const allowed = Object.values(ReactionType).join(', ');
  Logger.error(
    `Extracting user's reaction from array of profile_reactions: Encountered invalid reaction type '${code}'. Allowed types are [${allowed}]`,
  );
  return null;
};

export const getReactionLabelFromType = (code: string | null | undefined, translate: Translate) =>
  translate(toUncheckedKey(`reactions:${code ? code.replaceAll(':', '') : 'like'}`));
