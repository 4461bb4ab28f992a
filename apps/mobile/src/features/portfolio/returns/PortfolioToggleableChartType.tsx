import { usePortfolioContext } from '@korvane/portfolio';
import { useUpdateReturnTypes } from '@korvane/settings';
import { useDispatch } from 'react-redux';
import {
  BaseToggleableReturn,
  type BaseToggleableReturnProps,
} from '../../../components/returns/BaseToggleableReturn';
import { setPortfolioChartType } from '../../../store/settings-slice';

type Props = Omit<BaseToggleableReturnProps, 'onChange' | 'returnType'>;

/**
 * The return of the whole portfolio. A press also switches the chart between amount and percentage.
 */
export const PortfolioToggleableChartType = (props: Props) => {
  const { covered, portfolioChartType } = usePortfolioContext();
  const { updateChartType } = useUpdateReturnTypes();
  const dispatch = useDispatch();
  return (
    <BaseToggleableReturn
      {...props}
      disabled={covered}
      onChange={(type) => {
        dispatch(setPortfolioChartType(type));
        updateChartType(type);
      }}
      returnType={portfolioChartType}
      sensitive
    />
  );
};
