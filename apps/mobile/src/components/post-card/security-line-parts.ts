import { CustomActivityType, SystemActivityType } from '@korvane/gql';
import { is } from '@korvane/instruments';
import { type Translate, toUncheckedKey } from '@korvane/translations';
import { formatNumber, isNullish } from '@korvane/utils';
import { convertRelative, type TradeData } from './post-figures';

export interface LineInstrument {
  symbol: string;
  short_name: string;
  category?: string | null;
}

interface LineParts {
  label: string;
  /** Together with the name, the link to the instrument. */
  symbol?: string;
  short_name?: string;
  /** Text that looks like the link, but isn't one. */
  custom?: string;
  /** The text after the instrument. */
  postLabel?: string;
  /** The return of a sale in percent. */
  percent?: number;
}

interface LineData extends TradeData {
  marketOpinion?: string | null;
}

interface Context {
  t: Translate;
  locale: string;
  data: LineData;
  instruments: readonly LineInstrument[];
  /** The instrument that the line names. */
  named: Partial<Pick<LineInstrument, 'symbol' | 'short_name'>>;
  /** The name of a custom asset, which has no page. */
  custom?: string;
}

const PARTS: Record<string, (context: Context) => LineParts> = {
  [CustomActivityType.INVESTMENT_DECISION]: ({ t, instruments, named }) => {
    const label = t('activities:investment_decision');
    if (instruments.length !== 1) return { label };
    return { label: `${label} ${t('activities:investment_decision_2')}`, ...named };
  },
  [CustomActivityType.OPINION]: ({ t, named }) => {
    const label = t('activities:opinion');
    // Without an instrument, "Opinion for" would be incomplete.
    if (!named.symbol) return { label };
    return { label: `${label} ${t('activities:investment_decision_2')}`, ...named };
  },
  [CustomActivityType.MARKET_OPINION]: ({ t, data: { marketOpinion } }) => {
    const label = t('activities:market_opinion');
    if (!marketOpinion) return { label };
    const market = t(toUncheckedKey(`tools:${marketOpinion}`));
    return { label: `${label} ${t('activities:investment_decision_2')} ${market}` };
  },
  [CustomActivityType.PORTFOLIO_FEEDBACK]: ({ t }) => ({
    label: t('activities:portfolio_feedback'),
  }),
  [SystemActivityType.SELL_TRANSACTION]: ({ t, data, named, custom }) => {
    const label = t('transactions:sold');
    if (custom !== undefined) return { label, custom };
    if (isNullish(data.gains?.relative)) return { label, ...named };
    const percent = convertRelative(data.gains);
    return { label, ...named, postLabel: `${t('shared:with')} `, percent };
  },
  [SystemActivityType.BUY_TRANSACTION]: ({ t, locale, data, named, custom }) => {
    const label = t('transactions:bought');
    if (custom !== undefined) return { label, custom };
    if (isNullish(data.price)) return { label, ...named };
    const price = formatNumber(Number(data.price) || 0, { currency: data.price_currency, locale });
    const postLabel = `${t('transactions:with_for')} ${price}/${t('transactions:share')}`;
    return { label, ...named, postLabel };
  },
  [SystemActivityType.ADD_WATCHLIST]: ({ t, named }) => ({
    label: t('activities:added'),
    ...named,
    postLabel: t('activities:add_to_watchlist'),
  }),
};

export const hasSecurityLine = (type: string) => Object.hasOwn(PARTS, type);

interface Options extends Pick<Context, 't' | 'locale'> {
  type: string;
  instruments?: readonly LineInstrument[];
  /** The `data` of the post, which has no fixed type. */
  data?: unknown;
}

/** The parts of a post's first line; an empty object for posts without one. */
export const getCustomSecurityProps = ({
  type,
  instruments = [],
  data: anyData,
  ...context
}: Options): Partial<LineParts> => {
  if (!hasSecurityLine(type)) return {};
  const data = (anyData ?? {}) as LineData;
  const [first] = instruments;
  return (
    PARTS[type]?.({
      ...context,
      data,
      instruments,
      named: { symbol: first?.symbol, short_name: first?.short_name },
      custom: is.custom(first?.category) ? ` ${data.security_name ?? ''}` : undefined,
    }) ?? {}
  );
};
