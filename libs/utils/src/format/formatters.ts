const formatters = new Map<string, Intl.NumberFormat>();
const currencyDigits = new Map<string, number>();

/**
 * Cached, because creating a formatter takes far longer than using it, and lists with live prices
 * format thousands of numbers. Callers must pass the same options in the same order, since they are
 * the key.
 */
export const getFormatter = (locale: string, options: Intl.NumberFormatOptions) => {
  const key = `${locale},${Object.values(options)}`;
  let formatter = formatters.get(key);
  if (!formatter) {
    formatter = new Intl.NumberFormat(locale, options);
    formatters.set(key, formatter);
  }
  return formatter;
};

/** The decimal places of a currency: two for the euro, none for the yen. */
export const getCurrencyDigits = (currency: string) => {
  let digits = currencyDigits.get(currency);
  if (digits === undefined) {
    const format = new Intl.NumberFormat('en', { style: 'currency', currency });
    digits = format.resolvedOptions().maximumFractionDigits ?? 2;
    currencyDigits.set(currency, digits);
  }
  return digits;
};
