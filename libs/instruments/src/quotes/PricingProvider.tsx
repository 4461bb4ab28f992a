import { createContext, type ReactNode, useContext, useEffect, useMemo } from 'react';
import { useNewDay } from '../renewal/use-new-day';
import { createConnection } from './connection';
import { observeAttention } from './observe-attention';
import { Pricing } from './pricing';

export const PricingContext = createContext<Pricing | undefined>(undefined);

type Props = { url: string; children: ReactNode };

/** Gives everything below it live prices over one connection, which rests while nobody looks. */
export const PricingProvider = ({ url, children }: Props) => {
  // Another one would know nothing of the subscriptions.
  const pricing = useMemo(() => new Pricing(createConnection(url)), [url]);

  useEffect(() => {
    const stop = observeAttention((isPossible) =>
      isPossible ? pricing.resume() : pricing.pause(),
    );
    return () => {
      stop();
      pricing.pause();
    };
  }, [pricing]);

  useNewDay(() => pricing.forget());

  return <PricingContext value={pricing}>{children}</PricingContext>;
};

/** The live prices; nothing outside of their provider. */
export const usePricing = () => useContext(PricingContext);
