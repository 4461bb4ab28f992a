/*
 * Turns the raw analysis into texts and numbers that are ready to be shown. Each builder in
 * `DETAILS` takes the parts it needs and returns a topic of the same shape, so that one screen can
 * draw them all. The helpers below translate names, merge equal parts into shares and format
 * amounts and scores. Any part of the analysis may be absent, in which case a builder returns
 * empty reasons.
 */
import { safeDivide } from '@korvane/dividends';
import type { GetLastAnalysisQuery } from '@korvane/gql';
import { getAssetLocale, getMappedAssetName, isSupportedAsset } from '@korvane/instruments';
import { type TextKey, type Translate, toUncheckedKey } from '@korvane/translations';
import { formatNumber, formatPercent, type Nullish } from '@korvane/utils';
import { groupBy } from 'es-toolkit/array';
import { sumBy } from 'es-toolkit/math';

export type Analysis = NonNullable<NonNullable<GetLastAnalysisQuery['analysis']>['analysis']>;

/** A line that explains a score: a share of the portfolio, a figure or a text. */
export type Reason = {
  /**
   * Also the React key of a reason with a ratio, so it must be unique among those of its group.
   */
  title: string;
  /**
   * A fraction of the whole, such as 0.25. Setting it makes the screen draw a bar, which shows
   * neither `figure` nor `text`.
   */
  ratio?: number;
  /** An amount of money, hidden while the portfolio's amounts are covered. */
  amount?: string;
  /**
   * Stays visible while amounts are covered.
   */
  figure?: string;
  text?: string;
};
type Topic = {
  title: TextKey;
  /**
   * Left undefined for a topic without a score, which then has no mark.
   */
  score?: number | undefined;
  groups: { title?: TextKey; reasons: Reason[] }[];
};
type Language = { t: Translate; locale: string };

/** Returns the contents of the screens that explain the scores. */
export const DETAILS = {
  diversification({ allocation }: Partial<Analysis>, { t, locale }: Language): Topic {
    const { assets = [], countries = [], currencies = [], sectors = [], score } = allocation ?? {};
    // A code without a country text falls back to the asset translation, and finally to the code
    // itself.
    const toCountry = ({ code }: { code: string }) =>
      t(toUncheckedKey(`countries:${code}`), { defaultValue: translateAsset(code, t) });
    return {
      title: 'portfolio_analysis:diversification_title',
      score,
      groups: [
        { title: ASSETS, reasons: toShares(assets, ({ name }) => translateAsset(name, t), locale) },
        {
          title: SECTORS,
          reasons: toShares(sectors, ({ name }) => translateAsset(name, t), locale),
        },
        { title: COUNTRIES, reasons: toShares(countries, toCountry, locale) },
        {
          title: CURRENCIES,
          reasons: toShares(currencies, ({ code }) => translateAsset(code, t), locale),
        },
      ],
    };
  },
  // Category and text are shown as they arrive, so this builder needs no language.
  recommendations: ({ recommendations }: Partial<Analysis>): Topic => ({
    title: 'portfolio_analysis:recommendations_title',
    groups: [
      {
        reasons: (recommendations ?? []).map(({ category, recommendation }) => ({
          title: category,
          text: recommendation,
        })),
      },
    ],
  }),
  fees({ allocation, fees }: Partial<Analysis>, { t, locale }: Language): Topic {
    const title = 'portfolio_analysis:fees_title';
    // The fees are compared with the sum of the assets. Assets of 8000 and 4000 give 12000, and a
    // fee of 30 is then a ratio of 0.0025.
    const worth = sumBy(allocation?.assets ?? [], ({ value }) => value);
    const ratio = formatPercent(safeDivide(fees?.fee_amount ?? 0, worth), { locale });
    const whole = t('dashboard:of_value', { name: t('dashboard:portfolio') });
    const reasons: Reason[] = [];
    if (fees)
      reasons.push({
        title: t('dashboard:transaction_costs'),
        amount: formatAmount(fees.fee_amount, locale),
      });
    // The ratio needs a worth other than 0 to mean anything. It is part of the title, so it can be
    // read even while the amount above is covered.
    if (fees && worth) reasons.push({ title: `${ratio} ${whole}` });
    return { title, score: fees?.score, groups: [{ reasons }] };
  },
  // The counts of positions are figures, not money, and are formatted without a currency.
  risks: ({ risk }: Partial<Analysis>, { t, locale }: Language): Topic => ({
    title: 'portfolio_analysis:risk_title',
    score: risk?.score,
    groups: [
      {
        title: 'dashboard:positions',
        reasons: (risk?.instruments_category ?? []).map(({ count, name }) => ({
          title: translateAsset(name, t),
          figure: formatNumber(count, { locale }),
        })),
      },
    ],
  }),
  macroFactors: ({ macro_economic_factors: factors }: Partial<Analysis>): Topic => ({
    title: 'portfolio_analysis:macro_factors_title',
    score: factors?.score,
    groups: [
      {
        reasons: (factors?.categories ?? []).map(({ category, explanation }) => ({
          title: category,
          text: explanation,
        })),
      },
    ],
  }),
};

/**
 * These constants may stand below `DETAILS` because they are read only when a builder runs, after
 * the module has loaded.
 */
const ASSETS = 'portfolio_analysis:diversification_section_assets_title';
const SECTORS = 'portfolio_analysis:diversification_section_sectors_title';
const COUNTRIES = 'portfolio_analysis:diversification_section_countries_title';
const CURRENCIES = 'portfolio_analysis:diversification_section_currencies_title';

/** Translates the name of an asset class or sector, if there is a text for it. */
const translateAsset = (name: string, t: Translate) => {
  // A name without a mapping gets an underscore to match the keys: "real estate" becomes
  // "real_estate".
  const known = getMappedAssetName(name) ?? name.replace(' ', '_');
  // An unsupported name is returned as it came, without the underscore.
  return isSupportedAsset(known) ? t(`tools:${getAssetLocale(known)}`) : name;
};

/** All amounts of an analysis are in US dollars. */
const formatAmount = (amount: number, locale: string) =>
  formatNumber(amount, { currency: 'USD', locale });

/** Parts with the same name are added up. */
const toShares = <Part extends { value: number }>(
  parts: readonly Part[],
  getName: (part: Part) => string,
  locale: string,
): Reason[] => {
  const getValue = ({ value }: Part) => value;
  // The total covers the whole list before merging. Values of 30 and 20 with one name and 50 with
  // another give two shares of 0.5 each.
  const total = sumBy(parts, getValue);
  // Grouping uses the translated name, so different codes with the same text also become one
  // share.
  return Object.entries(groupBy(parts, getName)).map(([title, same]) => {
    const value = sumBy(same, getValue);
    return { title, ratio: safeDivide(value, total), amount: formatAmount(value, locale) };
  });
};

/** For instance "6.3/10". */
export const formatMark = (score: number | Nullish, most: number, locale: string) =>
  `${score === undefined || score === null ? '' : formatNumber(score, { locale })}/${most}`;
