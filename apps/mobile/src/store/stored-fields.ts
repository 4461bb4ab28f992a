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
  },
  drafts: {
    posts: listOf(shape({ id: isString, post: isPlainObject })),
    comments: isPlainObject,
    transactionForm: optional(shape({ accountId: isId, values: isPlainObject })),
  },
  featureOnboarding: shape({ completed: isBoolean }),
};

export const STORED_SLICES = Object.keys(CHECKS) as StoredSlice[];

/** Leaves out invalid fields, so that they keep their initial values. */
export const withoutDamage = (slices: StoredState): StoredState =>
  mapValues(CHECKS, (checks: Check | Record<string, Check | undefined>, name) =>
    pickBy(slices[name] ?? {}, (value, field) => {
      const check = typeof checks === 'function' ? checks : checks[field];
      return check?.(value) ?? true;
    }),
  );
