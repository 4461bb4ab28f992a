import { TimeseriesPeriod } from '@korvane/utils';
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { setPortfolio, switchPeriod } from '../store/actions';
import { type Dispatch, getDisplayCurrency } from '../store/dashboard-state';

/**
 * Begins the chart of a portfolio with today. A page does so while its contents are still on their
 * way, so that both can be drawn at once.
 */
export const beginFirstPeriod = (uuid: string) => (dispatch: Dispatch) => {
  dispatch(setPortfolio({ uuid, timeseriesFailed: false }));
  dispatch(switchPeriod({ period: TimeseriesPeriod.INTRADAY, uuid, fetchPolicy: 'network-only' }));
};

export const useFirstPeriod = (uuid: string, isWanted: boolean) => {
  const dispatch = useDispatch<Dispatch>();
  const currency = useSelector(getDisplayCurrency);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another currency is another series.
  useEffect(() => {
    if (isWanted) dispatch(beginFirstPeriod(uuid));
  }, [currency, dispatch, isWanted, uuid]);
};
