/*
 * Joins the currency list, the user's current currency and a function that changes it. An update
 * is checked first, then goes through the shared `useUserUpdate` hook, which gets both the
 * mutation and the query that holds the current value. The caller's callbacks are passed on, with
 * an analytics event before the one for success.
 */
import { Analytics } from '@korvane/utils';
import { UPDATE_USER_CURRENCY } from '../documents/currency';
import {
  GET_USER_CURRENCY,
  isCurrencySupported,
  useUserCurrencySelector,
} from '../selected-currency';
import { type UpdateCallbacks, type UpdateOptions, useUserUpdate } from '../use-user-update';
import { CURRENCIES, CURRENCY_CODE_TO_INFO, useCurrencyOptions } from './currencies';

export const SUPPORTED_CURRENCIES = CURRENCIES;
export const SUPPORTED_CURRENCIES_RECORD = CURRENCY_CODE_TO_INFO;

/** The user's currency, all supported currencies, and a function that changes it. */
export const useCurrency = ({ onUpdateCompleted, onUpdateError }: UpdateCallbacks = {}) => {
  const send = useUserUpdate(UPDATE_USER_CURRENCY, GET_USER_CURRENCY);

  return {
    currencyOptions: useCurrencyOptions(),
    selectedCurrency: useUserCurrencySelector(),
    supportedCurrencies: SUPPORTED_CURRENCIES,
    supportedCurrenciesRecord: SUPPORTED_CURRENCIES_RECORD,
    async update(currency: string, options?: UpdateOptions) {
      // An unsupported code ends here: nothing is sent, neither callback runs, and the promise
      // still resolves.
      if (!isCurrencySupported(currency)) return;
      await send(
        { payload: { currency }, shown: { currency }, options },
        {
          onUpdateCompleted() {
            Analytics.log(Analytics.EVENTS.CHANGE_CURRENCY, { currency });
            onUpdateCompleted?.();
          },
          onUpdateError,
        },
      );
    },
  };
};
