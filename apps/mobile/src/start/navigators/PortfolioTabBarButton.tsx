import { usePreparePortfolio } from '../../features/portfolio/use-prepare-portfolio';
import { TabBarButton, type TabBarButtonProps } from './TabBarButton';

/** The contents of the portfolio are on their way while its page is made. */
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
