import { provideLinkedTexts } from '@korvane/translations';
import { InstrumentHeader } from '../../../features/instrument/InstrumentHeader';
import { loadInstrumentPage } from '../../../features/instrument/load-instrument-page';
import { identifyBy } from '../../../navigation/identify-by';
import { makeLazyStack } from '../../../navigation/make-lazy-stack';
import { ROUTE } from '../../../navigation/route';
import type { ScreenDescription } from '../../../navigation/screen-description';

const { BREAKDOWN, DETAILS, DIVIDENDS, TRANSACTIONS } = ROUTE.SHARED_ROUTES.INSTRUMENT;

/** These screens can be opened above any tab. */
export const INSTRUMENT_SHARED_SCREENS: ScreenDescription[] = [
  {
    name: DETAILS,
    getId: identifyBy('symbol'),
    component: makeLazyStack(loadInstrumentPage, provideLinkedTexts),
    options: { headerShown: true, header: () => <InstrumentHeader /> },
  },
  {
    name: BREAKDOWN,
    component: makeLazyStack(async () => {
      const { InstrumentBreakdownScreen } = await import(
        '../../../features/instrument/breakdown/InstrumentBreakdownScreen'
      );
      return InstrumentBreakdownScreen;
    }),
  },
  {
    name: TRANSACTIONS,
    component: makeLazyStack(async () => {
      const { InstrumentPositionTransactionsScreen } = await import(
        '../../../features/instrument/position/InstrumentPositionTransactionsScreen'
      );
      return InstrumentPositionTransactionsScreen;
    }),
  },
  {
    name: DIVIDENDS,
    component: makeLazyStack(async () => {
      const { InstrumentDividendsScreen } = await import(
        '../../../features/instrument/dividends/InstrumentDividendsScreen'
      );
      return InstrumentDividendsScreen;
    }),
    options: { headerShown: true, header: () => <InstrumentHeader /> },
  },
];
