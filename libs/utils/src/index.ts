export { returnFalse, returnTrue } from './always';
export { Analytics } from './analytics';
export { EVENTS } from './analytics-events';
export { AsyncArray } from './async-array';
export { BaseSessionModule } from './base-session-module';
export { BrokerSlug } from './broker-slug';
export {
  type Confirmation,
  type ConfirmationOptions,
  ConfirmationType,
  initUseConfirmation,
  useConfirmation,
} from './confirmation';
export { createId } from './create-id';
export { getDayMoments, isDayMoment } from './day-moments';
export { type ConfigType, type Dayjs, dayjs } from './dayjs';
export {
  CAPITAL_LOWERCASE_NUMERIC_CHARS,
  createEnumTypeguard,
  ReturnState,
  Unknown,
  VideoExtension,
  VideoMimeType,
} from './enumerations';
export { EventEmitter } from './event-emitter';
export {
  FeatureFlagsProvider,
  useFeatureFlagsSync,
} from './feature-flags/FeatureFlagsProvider';
export { createFlagClient, type FlagClient, updateFeatureFlags } from './feature-flags/flag-client';
export { FALLBACKS } from './feature-flags/flags';
export {
  useFeatureFlag,
  useFeatureFlagConstantVariant,
  useFeatureFlagPayloadVariant,
  useFeatureFlagVariant,
  useFeatureFlagVariantName,
} from './feature-flags/use-feature-flags';
export { formatDate } from './format/dates';
export { getPrecision, VALIDATE_NUMBER_LIMIT } from './format/digits';
export {
  formatNumber,
  formatNumberToParts,
  formatPercent,
  type NumberFormatOptions,
} from './format/format-number';
export { formatAbsoluteValue, formatRelativeValue } from './format/format-returns';
export {
  formatNumberWithMaxFraction,
  formatToCompact,
  formatToCompactCurrency,
  formatToCurrency,
  formatToFixed,
  validate,
} from './format/formats';
export { isDecimalNumber, readAmount, readDecimal, writeAmount } from './format/number-text';
export { fractionToPercent, percentToFraction } from './format/percentages';
export { getFormError, isFormError } from './forms/form-errors';
export { prepareGetFieldProps } from './forms/get-field-props';
export { isEmailAddress } from './forms/is-email-address';
export { type FormErrors, type FormRules, useForm } from './forms/use-form';
export { getDisplayName } from './get-display-name';
export { getUserTimezone } from './get-user-timezone';
export { handleGetSafeDefault } from './handle-get-safe-default';
export { mergeRefs } from './hooks/merge-refs';
export { useAbortableEffect } from './hooks/use-abortable-effect';
export { useDebounce, useDebouncedValue } from './hooks/use-debounce';
export { useDebouncedCallback } from './hooks/use-debounced-callback';
export { useDeepMemo } from './hooks/use-deep-memo';
export { useDynamicEffect } from './hooks/use-dynamic-effect';
export { useFakeProgress } from './hooks/use-fake-progress';
export { useMountEffect } from './hooks/use-mount-effect';
export { useMountedRef } from './hooks/use-mounted-ref';
export { useNotify } from './hooks/use-notify';
export { useNow } from './hooks/use-now';
export { useOneAtATime } from './hooks/use-one-at-a-time';
export { usePrevious, usePreviousNonNullish } from './hooks/use-previous';
export { useSafeImageSrc } from './hooks/use-safe-image-src';
export { useTimer } from './hooks/use-timer';
export { Interactions } from './interactions';
export { interpolate } from './interpolate';
export { inverseErrorFunction } from './inverse-error-function';
export { ListTracker } from './list-tracker';
export { combineFilters, filter, getPaginatedList, hasStringInArray, includes } from './lists';
export { Logger } from './logger';
export {
  clearNullishFields,
  isNotNullish,
  isNullish,
  type Nullish,
  nullishItemListToItemList,
  nullishItemToOptionalItem,
} from './nullish';
export { isErrorByField, isObject } from './objects';
export { DiffPeriod, getDatesDiff, getDiffByPeriod, getHoldingPeriod, getPeriod } from './periods';
export { readUrl } from './read-url';
export { runAfterInteractions } from './run-after-interactions';
export { RuntimeStorageAdapter, SessionStorage } from './session-storage';
export { sleep } from './sleep';
export {
  getYoutubeVideoId,
  isIncludeString,
  removeNewLines,
  stripHTML,
  toLowerCase,
} from './texts';
export { TimeseriesPeriod } from './timeseries-period';
export { TinyRoute } from './tiny-route';
export {
  type ExtendedToastType,
  Toast,
  type ToastConfig,
  type ToastOptions,
  ToastType,
} from './toast';
export { withBusy } from './with-busy';
