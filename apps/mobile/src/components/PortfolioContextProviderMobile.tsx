import { PortfolioContextProvider, usePortfolioContext } from '@korvane/portfolio';
import type { ReactNode } from 'react';
import { usePortfolioChartType, useReturnType } from '../store/selectors/settings';

type Props = { uuid?: string; shared?: boolean; children: ReactNode };

/** Provides a portfolio to its children, with the display settings of this device. */
export const PortfolioContextProviderMobile = ({ uuid, shared, children }: Props) => {
  const outer = usePortfolioContext();
  return (
    <PortfolioContextProvider
      portfolioChartType={usePortfolioChartType()}
      returnType={useReturnType()}
      shared={shared ?? outer.shared}
      uuid={uuid ?? outer.uuid}
    >
      {children}
    </PortfolioContextProvider>
  );
};
