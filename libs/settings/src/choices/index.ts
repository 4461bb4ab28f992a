export { CURRENCIES, CURRENCY_CODE_TO_INFO, useCurrencyOptions } from './currencies';
export { SUPPORTED_CURRENCIES, SUPPORTED_CURRENCIES_RECORD, useCurrency } from './use-currency';
export { findLocationOption, SUPPORTED_LOCATIONS, useLocation } from './use-location';
export { useSettings } from './use-settings';
