import { is } from '@korvane/instruments';
import { getCountryISO3byName } from '@korvane/settings/countries';
import { createRule, toGroup } from './rule';

export const getCountryGroups = createRule({
  getParts: ({ invest_countries }) =>
    invest_countries?.map(({ code, value }) => ({ name: code, value })),
  getName({ instrument }, { country }) {
    // Bonds have the name of their country, stocks have its code.
    if (is.bond(instrument?.category)) return getCountryISO3byName(country);
    return is.stock(instrument?.category) ? country : null;
  },
  toNamedGroup: (code, t) => toGroup(code, t(`countries:${code}`, { defaultValue: code })),
});
