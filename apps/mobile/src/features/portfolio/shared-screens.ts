import { placeholdersFor } from '../../components/placeholder/PlaceholderScreen';
import { makeLazyStack } from '../../navigation/make-lazy-stack';
import { ROUTE } from '../../navigation/route';
import type { ScreenDescription } from '../../navigation/screen-description';

const { SOLD_POSITIONS, ...OTHERS } = ROUTE.SHARED_ROUTES.DASHBOARD;

/** They can be opened above any tab. */
export const DASHBOARD_SHARED_SCREENS: ScreenDescription[] = [
  {
    name: SOLD_POSITIONS,
    component: makeLazyStack(async () => {
      const { SoldPositionsScreen } = await import('./sold/SoldPositionsScreen');
      return SoldPositionsScreen;
    }),
    i18nTitleKey: 'dashboard:sold_positions',
  },
  ...placeholdersFor(OTHERS, 'navigation:portfolio'),
];
