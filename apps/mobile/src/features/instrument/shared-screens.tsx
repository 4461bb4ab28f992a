import { placeholdersFor } from '../../components/placeholder/PlaceholderScreen';
import { makeLazyStack } from '../../navigation/make-lazy-stack';
import { ROUTE } from '../../navigation/route';
import type { ScreenDescription } from '../../navigation/screen-description';
import { InstrumentHeader } from './InstrumentHeader';

const { DETAILS, ...OTHERS } = ROUTE.SHARED_ROUTES.INSTRUMENT;

/** They can be opened above any tab. */
export const INSTRUMENT_SHARED_SCREENS: ScreenDescription[] = [
  {
    name: DETAILS,
    component: makeLazyStack(async () => {
      const { InstrumentDetailsScreen } = await import('./InstrumentDetailsScreen');
      return InstrumentDetailsScreen;
    }),
    options: { headerShown: true, header: () => <InstrumentHeader /> },
  },
  ...placeholdersFor(OTHERS, 'tools:security'),
];
