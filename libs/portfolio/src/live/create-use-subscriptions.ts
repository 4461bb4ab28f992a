import { usePricing } from '@korvane/instruments';
import { isNotNullish } from '@korvane/utils';
import { useEffect, useMemo } from 'react';
import { useDispatch, useStore } from 'react-redux';
import type { Dispatch, PortfolioRootState } from '../store/dashboard-state';
import { useDashboard, useDashboardISINS } from '../store/selectors';
import { createLiveUpdates, type Pace } from './live-updates';

/** Gives the currency in which amounts are shown. */
type UseCurrency = () => string;

const useLiveUpdates = (useCurrency: UseCurrency, pace: Pace, uuid: string, enabled: boolean) => {
  const displayCurrency = useCurrency();
  const pricing = usePricing();
  const dispatch = useDispatch<Dispatch>();
  const { getState } = useStore<PortfolioRootState>();
  const isins = useDashboardISINS(uuid);
  // Right after a change of the currency, the contents are still in the old one.
  const currency = useDashboard(uuid, 'currency') ?? displayCurrency;

  // Kept between renders, because it holds the prices that aren't applied yet.
  const updates = useMemo(
    () => createLiveUpdates({ ...pace, uuid, dispatch, getState }),
    [dispatch, getState, pace, uuid],
  );

  useEffect(() => {
    const items = isins.filter(isNotNullish).map((isin) => ({ isin, currency }));
    if (!pricing || !enabled || items.length === 0) return;
    pricing.subscribe(items, updates.receive);
    return () => pricing.unsubscribe(updates.receive);
  }, [currency, enabled, isins, pricing, updates]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: new instruments mean new contents.
  useEffect(updates.resume, [updates, isins]);
};

/** Creates the hook that applies live prices to a portfolio while `enabled` is true. */
export const createUseSubscriptions = ({
  useCurrency,
  ...options
}: Partial<Pace> & Pick<Pace, 'runAfterInteractions'> & { useCurrency: UseCurrency }) => {
  const pace = { positionsUpdateMs: 1250, breakdownsUpdateMs: 7500, ...options };
  return (uuid: string, enabled: boolean) => useLiveUpdates(useCurrency, pace, uuid, enabled);
};
