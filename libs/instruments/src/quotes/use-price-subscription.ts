import { useEffect, useState } from 'react';
import { usePricing } from './PricingProvider';
import type { Quote } from './pricing';

type Options = {
  isin: string;
  currency: string;
  /** The price until a quote arrives; 0 while it's unknown. */
  value: number;
  options?: {
    subscribe?: boolean;
    /** If false, the last price stays. */
    focused?: boolean;
  };
};

/**
 * The current price of an instrument. Only the component that calls this hook is rendered again
 * when the price changes.
 */
export const usePriceSubscription = ({
  isin,
  currency,
  value,
  options: { subscribe = true, focused = true } = {},
}: Options) => {
  const pricing = usePricing();
  const listing = `${isin} ${currency}`;
  const [latest, setLatest] = useState({ listing, start: value, price: value });

  const isNewStart = value && value !== latest.start;
  if (isNewStart || listing !== latest.listing) {
    setLatest({ listing, start: value, price: value });
  }

  const isActive = subscribe && focused && Boolean(isin && currency);
  useEffect(() => {
    if (!pricing || !isActive) return;
    const listener = ({ value: price }: Quote) =>
      setLatest((previous) => (previous.price === price ? previous : { ...previous, price }));
    pricing.subscribe([{ isin, currency }], listener);
    return () => pricing.unsubscribe(listener);
  }, [pricing, isActive, isin, currency]);

  return subscribe ? latest.price : value;
};
