import { provideLinkedTexts } from '@korvane/translations';
import { InstrumentHeader } from '../../../features/instrument/InstrumentHeader';
import { loadInstrumentPage } from '../../../features/instrument/load-instrument-page';
import { identifyBy } from '../../../navigation/identify-by';
import { makeLazyScreen } from '../../../navigation/make-lazy-screen';
import { ROUTE } from '../../../navigation/route';
import type { ScreenDescription } from '../../../navigation/screen-description';

const { BREAKDOWN, DETAILS, DIVIDENDS, TRANSACTIONS } = ROUTE.SHARED_ROUTES.INSTRUMENT;

/** These screens can be opened above any tab. */
export const INSTRUMENT_SHARED_SCREENS: ScreenDescription[] = [
  {
    name: DETAILS,
    getId: identifyBy('symbol'),
    component: makeLazyScreen(loadInstrumentPage, provideLinkedTexts),
    options: { headerShown: true, header: () => <InstrumentHeader /> },
  },
  {
    name: BREAKDOWN,
    component: makeLazyScreen(async () => {
      const { InstrumentBreakdownScreen } = await import(
        '../../../features/instrument/breakdown/InstrumentBreakdownScreen'
      );
      return InstrumentBreakdownScreen;
    }),
  },
  {
    name: TRANSACTIONS,
    component: makeLazyScreen(async () => {
      const { InstrumentPositionTransactionsScreen } = await import(
        '../../../features/instrument/position/InstrumentPositionTransactionsScreen'
      );
      return InstrumentPositionTransactionsScreen;
    }),
  },
  {
    name: DIVIDENDS,
    component: makeLazyScreen(async () => {
      const { InstrumentDividendsScreen } = await import(
        '../../../features/instrument/dividends/InstrumentDividendsScreen'
      );
      return InstrumentDividendsScreen;
    }),
    options: { headerShown: true, header: () => <InstrumentHeader /> },
  },
];
