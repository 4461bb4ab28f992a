import type { TextName, Translate } from '@korvane/translations';

interface Figure {
  absolute: number;
  /** As a fraction of the amount that was invested for it. */
  relative?: number;
}

export interface BreakdownFigures {
  capital: { invested: Figure };
  breakdown: {
    priceGain: Figure;
    dividends: Figure;
    interests: Figure;
    coupons?: Figure;
    realizedGain: Figure;
  };
  costs: { transactionCosts: Figure; taxes: Figure };
}

export interface BreakdownRow extends Figure {
  id: string;
  title: string;
  description?: string;
  signDisplay: 'auto' | 'exceptZero' | 'never';
}

export interface BreakdownSection {
  key: string;
  title: string;
  rows: BreakdownRow[];
}

type Name = TextName<'dashboard'>;
type Explained =
  'coupons' | 'dividends' | 'interest' | 'invested_capital' | 'purchase_price' | 'realized_gain';

/** The rows that explain a result. `gainSign` says when gains have a plus or minus sign. */
export const getBreakdownSections = (
  { capital, breakdown, costs }: BreakdownFigures,
  t: Translate,
  gainSign: BreakdownRow['signDisplay'] = 'auto',
): BreakdownSection[] => {
  const explain = (id: Name, figure: Figure, explained: Explained, title = id): BreakdownRow => ({
    ...figure,
    id,
    title: t(`dashboard:${title}`),
    description: t(`dashboard:${explained}_explanation`),
    signDisplay: gainSign,
  });
  const spend = (id: Name, { absolute }: Figure): BreakdownRow => ({
    id,
    title: t(`dashboard:${id}`),
    // Leaves 0 as it is, because -0 would be formatted with a minus sign.
    absolute: absolute && -absolute,
    signDisplay: 'exceptZero',
  });

  const { coupons, dividends, interests, priceGain, realizedGain } = breakdown;
  const realizedTitle = realizedGain.absolute < 0 ? 'realized_loss' : 'realized_gain';
  const sections = {
    capital: [
      {
        ...explain('invested_capital', capital.invested, 'invested_capital'),
        signDisplay: 'never' as const,
      },
    ],
    performance_breakdown: [
      explain('purchase_price', priceGain, 'purchase_price'),
      explain('dividends', dividends, 'dividends'),
      ...(interests.absolute ? [explain('interests', interests, 'interest')] : []),
      ...(coupons?.absolute ? [explain('coupons', coupons, 'coupons')] : []),
      explain('realized_gain', realizedGain, 'realized_gain', realizedTitle),
    ],
    costs: [spend('transaction_costs', costs.transactionCosts), spend('taxes', costs.taxes)],
  };
  return (Object.keys(sections) as (keyof typeof sections)[]).map((key) => ({
    key,
    title: t(`dashboard:${key}`),
    rows: sections[key],
  }));
};
