import { makeLazyScreen } from '../../navigation/make-lazy-screen';

/**
 * The first screen of the tab. It is loaded separately, because links open other screens of the
 * tab.
 */
export const PortfolioPage = makeLazyScreen(async () => {
  const { PortfolioScreen } = await import('./PortfolioScreen');
  return PortfolioScreen;
});
