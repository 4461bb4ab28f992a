import { ReturnType, usePortfolioChartReturnType, useReturnType } from '@korvane/settings';
import { createContext, type ReactNode, useContext, useMemo } from 'react';
import { useDispatch } from 'react-redux';
import { setCoveredByUser } from './store/actions';
import { useCoveredPortfolio } from './store/selectors';

export interface PortfolioContextValue {
  uuid: string;
  /** Whether another member has shared it. */
  shared: boolean;
  /** Whether amounts are hidden. Returns are then shown as percentages. */
  covered: boolean;
  returnType: ReturnType;
  portfolioChartType: ReturnType;
  setCovered: (value: boolean) => void;
}

export const defaultContext: PortfolioContextValue = {
  uuid: '',
  shared: false,
  returnType: ReturnType.ABSOLUTE,
  covered: false,
  portfolioChartType: ReturnType.ABSOLUTE,
  setCovered() {},
};

/** The portfolio that all components below show, and how they show it. */
export const PortfolioContext = createContext(defaultContext);
export const usePortfolioContext = () => useContext(PortfolioContext);

export const useComputedContext = (
  uuid = '',
  returnType: ReturnType = defaultContext.returnType,
  portfolioChartType: ReturnType = defaultContext.portfolioChartType,
  shared = false,
): PortfolioContextValue => {
  const dispatch = useDispatch();
  const { covered } = useCoveredPortfolio(uuid);
  // Memoised, because all components below are rendered again when this object changes.
  return useMemo(
    () => ({
      uuid,
      shared,
      covered,
      returnType: covered ? ReturnType.RELATIVE : returnType,
      portfolioChartType: covered ? ReturnType.RELATIVE : portfolioChartType,
      setCovered: (value) => void dispatch(setCoveredByUser({ uuid, value })),
    }),
    [covered, dispatch, portfolioChartType, returnType, shared, uuid],
  );
};

type Props = Partial<
  Pick<PortfolioContextValue, 'returnType' | 'portfolioChartType' | 'shared'>
> & {
  uuid: string;
  children?: ReactNode;
};

export const PortfolioContextProvider = ({ uuid, shared, children, ...props }: Props) => {
  const { selectedReturnType } = useReturnType();
  const chart = usePortfolioChartReturnType();
  const value = useComputedContext(
    uuid,
    props.returnType || selectedReturnType,
    props.portfolioChartType || chart.portfolioChartType,
    shared,
  );
  return <PortfolioContext value={value}>{children}</PortfolioContext>;
};
