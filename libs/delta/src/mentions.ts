import { createEnumTypeguard, Unknown } from '@korvane/utils';

export const MentionType = {
  PROFILE: 'profile',
  SECURITY: 'security',
  HASHTAG: 'hashtag',
} as const;
export type MentionType = (typeof MentionType)[keyof typeof MentionType];

/** The characters with which the user begins a mention. */
export const MentionTrigger = { PROFILE: '@', SECURITY: '$', HASHTAG: '#' } as const;
export type MentionTrigger = (typeof MentionTrigger)[keyof typeof MentionTrigger];

export const MENTION_KEY_BY_TYPE = {
  profile: MentionTrigger.PROFILE,
  security: MentionTrigger.SECURITY,
  hashtag: MentionTrigger.HASHTAG,
} as const satisfies Record<MentionType, MentionTrigger>;

export const MENTION_TYPE_BY_KEY = {
  '@': MentionType.PROFILE,
  $: MentionType.SECURITY,
  '#': MentionType.HASHTAG,
} as const satisfies Record<MentionTrigger, MentionType>;

export const MENTIONS_KEYS: readonly MentionTrigger[] = Object.values(MentionTrigger);

/** Separates the type and the fields of a tag, and the ticker and the symbol of an instrument. */
export const FIELD_SEPARATOR = ':';

/** A profile, instrument or hashtag in a text, as the delta stores it. */
export interface Mention {
  scheme: string;
  type: string;
  value: string;
}

export const isMentionType = createEnumTypeguard(MentionType);

export const getProfileMentionValue = ({ username }: { username: string }) => username;

export const getHashtagMentionValue = ({ name }: { name: string }) => name;

interface MentionedInstrument {
  symbol: string;
  ticker?: string | null;
  short_name?: string | null;
  name?: string | null;
}

/** Most bonds and many funds have no ticker, so their name takes its place. */
export const getInstrumentMentionValue = ({
  name,
  short_name,
  symbol,
  ticker,
}: MentionedInstrument) =>
  `${toField(ticker || short_name || name || '')}${FIELD_SEPARATOR}${symbol}`;

/** Removes the characters that would end the field or the tag. */
const toField = (name: string) => name.replace(/[\s:|<>]+/g, ' ').trim();

/** A hashtag can have only letters of any script, digits and underscores. */
export const getIsHashtagValid = (name: string): boolean => /^[\p{L}\p{M}\p{N}_]+$/u.test(name);

export type MentionProperties =
  | { type: typeof MentionType.PROFILE; props: { username: string } }
  | { type: typeof MentionType.HASHTAG; props: { name: string } }
  | { type: typeof MentionType.SECURITY; props: { ticker: string; symbol: string } }
  | { type: Unknown; props: Record<string, never> };

export const getMentionProperties = (
  type: string,
  [first = '', second = '']: readonly string[],
): MentionProperties => {
  switch (type) {
    case MentionType.PROFILE:
      return { type, props: { username: first } };
    case MentionType.HASHTAG:
      return { type, props: { name: first } };
    case MentionType.SECURITY:
      return { type, props: { ticker: first, symbol: second } };
    default:
      return { type: Unknown.Unknown, props: {} };
  }
};

/**
 * The visible text of a mention, such as "@anna" or "$AAPL". Undefined for an unknown type. Older
 * texts mention instruments without a ticker only by their symbol.
 */
export const getMentionText = ({ type, value }: Pick<Mention, 'type' | 'value'>) =>
  isMentionType(type)
    ? `${MENTION_KEY_BY_TYPE[type]}${value.split(FIELD_SEPARATOR).find(Boolean) ?? ''}`
    : undefined;
