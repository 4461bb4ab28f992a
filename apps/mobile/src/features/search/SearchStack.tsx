/*
 * Builds the navigation stack of the search tab from its own two screens and those shared between
 * stacks.
 */
import { NativeStack } from '../../navigation/NativeStack';
import { ROUTE } from '../../navigation/route';
import type { ScreenDescription } from '../../navigation/screen-description';
import { SHARED_SCREENS } from '../../navigation/shared-screens';
import { useScreensTranslatedTitle } from '../../navigation/use-screens-translated-title';
import { GlobalSearchScreen } from './GlobalSearchScreen';
import { SearchResultsScreen } from './SearchResultsScreen';

const { GLOBAL, RESULTS } = ROUTE.MAIN.SEARCH;

/**
 * The search page has no header because it passes a title of its own to the search field. The
 * results screen keeps the default.
 */
const OWN_SCREENS: ScreenDescription[] = [
  { name: GLOBAL, component: GlobalSearchScreen, options: { headerShown: false } },
  { name: RESULTS, component: SearchResultsScreen },
];

export const SearchStack = () => (
  <NativeStack screens={useScreensTranslatedTitle([...OWN_SCREENS, ...SHARED_SCREENS])} />
);
