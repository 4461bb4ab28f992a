import { makeLazyStack } from '../../navigation/make-lazy-stack';

/**
 * The first screen of the tab. It is loaded separately, because links open other screens of the
 * tab.
 */
export const PortfolioPage = makeLazyStack(async () => {
  const { PortfolioScreen } = await import('./PortfolioScreen');
  return PortfolioScreen;
});
