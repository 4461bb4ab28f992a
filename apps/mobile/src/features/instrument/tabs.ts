import type { InstrumentDetails } from '@korvane/instruments';
import type { Translate } from '@korvane/translations';
import type { TabRoute } from '../../controls/TabView/tabs';
import { TEST_IDS } from '../../test-ids';
import { getInstrumentDividends } from './dividends/dividends-of';

export const SecurityTab = {
  FUNDAMENTALS: 'fundamentals',
  PORTFOLIO: 'portfolio',
  DIVIDENDS: 'dividends',
  DISCUSSION: 'discussion',
} as const;
export type SecurityTab = (typeof SecurityTab)[keyof typeof SecurityTab];

export type SecurityRoute = TabRoute & { key: SecurityTab; index: number };

type Options = {
  instrument: InstrumentDetails;
  /** Whether the user is known to have a position. */
  hasPosition: boolean;
  t: Translate;
};

const { DISCUSSION_TAB, DIVIDENDS_TAB, PORTFOLIO_TAB } = TEST_IDS.SECURITY_DETAILS;

/** Returns the tabs of an instrument's page. */
export const getRoutes = ({ instrument, hasPosition, t }: Options): SecurityRoute[] =>
  [
    {
      key: SecurityTab.FUNDAMENTALS,
      testID: SecurityTab.FUNDAMENTALS,
      title: t('instrument:fundamentals'),
      isShown: true,
    },
    {
      key: SecurityTab.PORTFOLIO,
      testID: PORTFOLIO_TAB.SWITCHER,
      title: t('dashboard:portfolio'),
      isShown: hasPosition,
    },
    {
      key: SecurityTab.DIVIDENDS,
      testID: DIVIDENDS_TAB.SWITCHER,
      title: t('instrument:dividends'),
      isShown: getInstrumentDividends(instrument).length > 0,
    },
    {
      key: SecurityTab.DISCUSSION,
      testID: DISCUSSION_TAB.SWITCHER,
      title: t('instrument:discussion'),
      isShown: true,
    },
  ]
    .filter(({ isShown }) => isShown)
    .map(({ isShown: _, ...route }, index) => ({ ...route, index }));
