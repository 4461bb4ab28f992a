import { PortfolioContextProvider, usePortfolioContext } from '@korvane/portfolio';
import type { ReactNode } from 'react';
import { usePortfolioChartType, useReturnType } from '../store/selectors/settings';

type Props = { uuid?: string; shared?: boolean; children: ReactNode };

/** Everything below shows this portfolio, or the one around it, as this device is set. */
export const PortfolioContextProviderMobile = ({ children, ...props }: Props) => {
  const outer = usePortfolioContext();
  const { uuid = outer.uuid, shared = outer.shared } = props;
  return (
    <PortfolioContextProvider
      portfolioChartType={usePortfolioChartType()}
      returnType={useReturnType()}
      shared={shared}
      uuid={uuid}
    >
      {children}
    </PortfolioContextProvider>
  );
};
