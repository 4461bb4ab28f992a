import { InstrumentCategoryEnum } from '@korvane/gql';
import { is } from '@korvane/instruments';
import { createRule, isFund, toGroup } from './rule';

const { BOND, CASH, CRYPTO, STOCK } = InstrumentCategoryEnum;

export const getCurrencyGroups = createRule({
  getParts: ({ currencies }) =>
    currencies?.length ? currencies.map(({ code, value }) => ({ name: code, value })) : null,
  getName(position, { base_currency, currency, home_exchange_currency }) {
    const category = position.instrument?.category;
    if (is.custom(position.category) || category === CASH) return position.original_currency;
    if (category === CRYPTO) return CRYPTO;
    if (category === BOND) return base_currency;
    if (category === STOCK) return home_exchange_currency;
    return isFund(position) ? currency : null;
  },
  toNamedGroup: (code, t) =>
    code === CRYPTO
      ? toGroup(code, t('tools:crypto'))
      : toGroup(
          code,
          t(`currencies:${code.toLowerCase()}`, { defaultValue: code }),
          code.toUpperCase(),
        ),
});
