import { getValidDelta, isDeltaValid } from '@korvane/delta';
import { Currency } from '@korvane/gql';
import { SortingFilters } from '@korvane/portfolio';
import { ReturnPeriod, ReturnType } from '@korvane/settings';
import { SUPPORTED_FEED_LANGUAGES, SUPPORTED_LANGUAGES } from '@korvane/translations';
import { createEnumTypeguard } from '@korvane/utils';
import { mapValues, pickBy } from 'es-toolkit/object';
import { isBoolean, isPlainObject, isString } from 'es-toolkit/predicate';
import { ThemeType } from '../theme/theme-type';
import type { RootState } from './';
import type { StoredState } from './migrations';
import { defaultPost, type PostForm } from './post-form';

type Check = (value: unknown) => boolean;

export type StoredSlice = 'auth' | 'settings' | 'tracking' | 'drafts' | 'featureOnboarding';

const isId: Check = Number.isInteger;
const isCount: Check = (value) => Number.isInteger(value) && Number(value) >= 0;
const isPercentage: Check = (value) => typeof value === 'number' && value >= 0 && value <= 100;

const optional =
  (check: Check): Check =>
  (value) =>
    value === undefined || value === null || check(value);
const listOf =
  (check: Check): Check =>
  (value) =>
    Array.isArray(value) && value.every(check);
const recordOf =
  (check: Check): Check =>
  (value) =>
    isPlainObject(value) && Object.values(value).every(check);
const shape =
  (fields: Record<string, Check>): Check =>
  (value) =>
    isPlainObject(value) && Object.entries(fields).every(([name, check]) => check(value[name]));

/**
 * The stored slices, with a check for each field. Other versions, or a fault, may have stored
 * values that would break every screen.
 */
const CHECKS: {
  [Slice in StoredSlice]: string extends keyof RootState[Slice]
    ? Check
    : { [Field in keyof RootState[Slice]]-?: Check };
} = {
  auth: {
    token: optional(isString),
    firebaseToken: optional(isString),
    user: optional(shape({ id: isId, email: isString })),
  },
  settings: {
    chart: shape({ animation: isBoolean }),
    currency: optional(createEnumTypeguard(Currency)),
    feedLanguages: listOf((tag) => SUPPORTED_FEED_LANGUAGES.some(({ value }) => value === tag)),
    haptic: shape({ enabled: isBoolean }),
    locale: (tag) => SUPPORTED_LANGUAGES.some((language) => language === tag),
    periods: shape({ positions: createEnumTypeguard(ReturnPeriod) }),
    sorting: shape({ positions: createEnumTypeguard(SortingFilters) }),
    returnType: createEnumTypeguard(ReturnType),
    portfolioChartType: createEnumTypeguard(ReturnType),
    theme: createEnumTypeguard(ThemeType),
    feedFilter: optional(isString),
    taxesEnabled: isBoolean,
    taxRate: isPercentage,
  },
  tracking: {
    opens: isCount,
    appReviewStatus: optional(isString),
    explanatoryCompleted: isBoolean,
    lastSearches: listOf(isPlainObject),
    pushReminder: shape({ sources: optional(recordOf(shape({ opens: optional(isCount) }))) }),
    dynamicSharing: recordOf(shape({ shouldShow: isBoolean, shown: isBoolean })),
    rewindBannerHideCount: isCount,
    unconfirmedEmail: optional(isString),
  },
  drafts: {
    posts: Array.isArray,
    comments: isPlainObject,
    transactionForm: optional(shape({ accountId: isId, values: isPlainObject })),
    // Undefined in place of those that another window has deleted.
    edits: recordOf(recordOf(optional(isPlainObject))),
  },
  featureOnboarding: shape({ completed: isBoolean }),
};

export const STORED_SLICES = Object.keys(CHECKS) as StoredSlice[];

const POST_CHECKS: { [Field in keyof PostForm]-?: Check } = {
  access_type: isString,
  activity_type: isString,
  activity: optional(isPlainObject),
  attachments: listOf(
    shape({ id: isId, thumbnail: shape({ big: isPlainObject, small: isPlainObject }) }),
  ),
  dashboard: optional(shape({ uuid: isString })),
  data: optional(isPlainObject),
  description: isString,
  description_delta: isDeltaValid,
  preview_links: listOf(isPlainObject),
  preview_urls: listOf(isString),
  reposted: optional(shape({ code: isString })),
  securities: listOf(shape({ symbol: isString })),
  transaction: optional(shape({ id: isId })),
};

/** Leaves out invalid fields, so that they keep their initial values. */
export const withoutDamage = (slices: StoredState): StoredState => {
  const sound: StoredState = mapValues(CHECKS, (checks, name) => pickValid(slices[name], checks));
  const { posts } = sound.drafts ?? {};
  return Array.isArray(posts)
    ? { ...sound, drafts: { ...sound.drafts, posts: posts.filter(isDraft).map(completeDraft) } }
    : sound;
};

const pickValid = (
  fields: Record<string, unknown> | undefined,
  checks: Check | Record<string, Check | undefined>,
) =>
  pickBy(fields ?? {}, (value, field) => {
    const check = typeof checks === 'function' ? checks : checks[field];
    return check?.(value) ?? true;
  });

const isDraft = shape({ id: isString, post: isPlainObject });

const completeDraft = ({ post, ...draft }: { post: Record<string, unknown> }) => {
  const sound: Partial<PostForm> = pickValid(post, POST_CHECKS);
  const description_delta = getValidDelta(sound.description_delta, sound.description);
  return { ...draft, post: { ...INITIAL_POST, ...sound, description_delta } };
};

/** Without undefined fields, which a stored draft can't have. */
const INITIAL_POST = pickBy(defaultPost, (value) => value !== undefined);
