import { observeActiveAndOnline } from '@korvane/platform';
import { createContext, type ReactNode, useContext, useEffect, useMemo } from 'react';
import { useNewDay } from '../renewal/use-new-day';
import { createConnection } from './connection';
import { Pricing } from './pricing';

export const PricingContext = createContext<Pricing | undefined>(undefined);

type Props = { url: string; children: ReactNode };

/**
 * Provides live prices over one connection. It's closed in the background and without a network.
 */
export const PricingProvider = ({ url, children }: Props) => {
  // Memoised, because a new object would lose all subscriptions.
  const pricing = useMemo(() => new Pricing(createConnection(url)), [url]);

  useEffect(() => {
    const stop = observeActiveAndOnline((isActiveAndOnline) =>
      isActiveAndOnline ? pricing.resume() : pricing.pause(),
    );
    return () => {
      stop();
      pricing.pause();
    };
  }, [pricing]);

  useNewDay(() => pricing.forget());

  return <PricingContext value={pricing}>{children}</PricingContext>;
};

/** The live prices; undefined outside of the provider. */
export const usePricing = () => useContext(PricingContext);
