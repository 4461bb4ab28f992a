/*
 * Builds the navigator of the markets tab from its own screens, followed by the shared ones. The
 * watchlist screen hides the navigator's header because it renders its own, while a shared
 * watchlist starts with a header without an owner.
 */
import { identifyBy } from '../../navigation/identify-by';
import { makeStack } from '../../navigation/make-stack';
import { NativeStack } from '../../navigation/NativeStack';
import { ROUTE } from '../../navigation/route';
import type { ScreenDescription } from '../../navigation/screen-description';
import { SHARED_SCREENS } from '../../navigation/shared-screens';
import { useScreensTranslatedTitle } from '../../navigation/use-screens-translated-title';
import { MarketsScreen } from './MarketsScreen';
import { SharedWatchlistHeader } from './SharedWatchlistHeader';
import { SharedWatchlistScreen } from './SharedWatchlistScreen';

const { MARKETS, SHARED } = ROUTE.MAIN.MARKETS;

/**
 * `getId` is built from `code`, so shared watchlists with different codes can lie on top of each
 * other.
 */
const OWN_SCREENS: ScreenDescription[] = [
  { name: MARKETS, component: MarketsScreen, options: { headerShown: false } },
  {
    name: SHARED,
    component: SharedWatchlistScreen,
    getId: identifyBy('code'),
    options: { headerShown: true, header: () => <SharedWatchlistHeader /> },
  },
];

/** The stack of the markets tab. */
export const MarketsStack = makeStack(function Markets() {
  return <NativeStack screens={useScreensTranslatedTitle([...OWN_SCREENS, ...SHARED_SCREENS])} />;
});
