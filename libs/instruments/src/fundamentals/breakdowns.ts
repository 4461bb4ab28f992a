import type { Translate } from '@korvane/translations';
import type { Nullish } from '@korvane/utils';
import { fillRatioList } from '../vocabulary/ratio-list';
import { SECTORS_MAPPING } from '../vocabulary/sectors';

/** A part of a fund. Its share is in percent. */
export interface FundShare {
  name: string;
  value: number;
}

/** One breakdown of a fund, for example by region. */
export interface FundBreakdown {
  id: 'holdings' | 'regions' | 'sectors';
  title: string;
  compactTitle: string;
  value: readonly FundShare[];
}

type Shares = readonly { name?: string | null; value?: number | null }[] | Nullish;

interface FundParts {
  holdings?: Shares;
  invest_countries?: Shares;
  sectors?: Shares;
}

/** The group for the part of a fund that the API doesn't name. */
export const UNNAMED_SHARE = 'Other' satisfies keyof typeof SECTORS_MAPPING;

const complete = (list: Shares) =>
  fillRatioList({
    list: list as readonly FundShare[] | Nullish,
    nameField: 'name',
    valueField: 'value',
    groupIdToAddMissingRatio: UNNAMED_SHARE,
  });

type Source<Part extends keyof FundParts> = Pick<FundParts, Part> & { t: Translate };

export const getHoldingsBreakdown = ({ holdings, t }: Source<'holdings'>): FundBreakdown => ({
  id: 'holdings',
  title: t('instrument:top_holdings'),
  compactTitle: t('instrument:top_holdings'),
  value: (holdings ?? []) as readonly FundShare[],
});

export const getRegionsBreakdown = ({
  invest_countries,
  t,
}: Source<'invest_countries'>): FundBreakdown => ({
  id: 'regions',
  title: t('instrument:region_breakdown'),
  compactTitle: t('instrument:regions'),
  value: complete(invest_countries),
});

/** Sectors without a translation are added to "Other". */
export const getSectorsBreakdown = ({ sectors, t }: Source<'sectors'>): FundBreakdown => ({
  id: 'sectors',
  title: t('instrument:sector_breakdown'),
  compactTitle: t('instrument:sectors'),
  value: complete(sectors?.filter(({ name }) => Object.hasOwn(SECTORS_MAPPING, name ?? ''))),
});

/** All breakdowns of a fund. They are empty for other instruments. */
export const getFundBreakdowns = (fundamentals: object | Nullish, t: Translate) => {
  const { holdings, invest_countries, sectors }: FundParts = fundamentals ?? {};
  return {
    holdings: getHoldingsBreakdown({ holdings, t }),
    regions: getRegionsBreakdown({ invest_countries, t }),
    sectors: getSectorsBreakdown({ sectors, t }),
  };
};
