import { usePreparePortfolio } from '../../features/portfolio/use-prepare-portfolio';
import { TabBarButton, type TabBarButtonProps } from './TabBarButton';

/** Starts loading the portfolio before its page is drawn. */
export const PortfolioTabBarButton = ({ onPress, ...props }: TabBarButtonProps) => {
  const preparePortfolio = usePreparePortfolio();
  return (
    <TabBarButton
      {...props}
      onPress={(event) => {
        preparePortfolio().catch(() => {});
        onPress(event);
      }}
    />
  );
};
