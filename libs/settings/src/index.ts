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
export { useLanguage, userLanguageSelector, useUserLanguageSelector } from './language';
export { DOCUMENTS_OPTIONS } from './legal-documents';
export {
  usePortfolioChartReturnType,
  useReturnPeriod,
  useReturnType,
  useUserReturnTypeSelector,
} from './return-settings';
export { getRevertReturnType, isAbsoluteReturn, ReturnPeriod, ReturnType } from './returns';
export {
  GET_USER_CURRENCY,
  userCurrencySelector,
  useUserCurrencySelector,
} from './selected-currency';
export { useFetchLocation } from './use-fetch-location';
export { useUserSettingsSelector } from './user-settings';
