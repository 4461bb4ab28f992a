export { SUPPORTED_FEED_LANGUAGES } from '@korvane/translations';
export { settingsCacheResolvers } from './cache-resolvers';
export {
  AUSTRIA_ISO2,
  DACH,
  DEFAULT_COUNTRY_LOCATION,
  GERMANY_ISO2,
  isGermanUser,
  useCountry,
  useIsDachUser,
  useIsGermanUser,
  useLowercaseCountry,
} from './country';
export { useDeleteUser } from './delete-user';
export { GET_USER_FEED_SETTINGS } from './documents/feed';
export { GET_NOTIFICATION_SETTINGS, UPDATE_NOTIFICATION_SETTINGS } from './documents/notifications';
export {
  DEFAULT_FEED_LANGUAGES,
  prepareLanguagesForUpdate,
  toggleEnglish,
  useFeedSettings,
  userFeedLanguagesSelector,
  useUserFeedLanguagesSelector,
} from './feed-languages';
export { useCreateFeedback } from './feedback';
export { useLanding, userLandingSelector } from './landing';
export { useLanguage, userLanguageSelector, useUserLanguageSelector } from './language';
export { DOCUMENTS_OPTIONS } from './legal-documents';
export {
  NotificationSetting,
  prefetchNotificationSettings,
  useGetNotificationSettings,
  useUpdateNotificationSettings,
} from './notification-settings';
export { useProfileVisibility } from './profile-visibility';
export {
  usePortfolioChartReturnType,
  useReturnPeriod,
  useReturnType,
  useUpdateReturnTypes,
  useUserReturnTypeSelector,
} from './return-settings';
export { getRevertReturnType, isAbsoluteReturn, ReturnPeriod, ReturnType } from './returns';
export {
  GET_USER_CURRENCY,
  userCurrencySelector,
  useUserCurrencySelector,
} from './selected-currency';
export { currentTaxRateSelector, useCurrentTaxRate, useTaxSettings } from './tax-settings';
export { useFetchLocation } from './use-fetch-location';
export { useUserSettingsSelector } from './user-settings';
