import { useInstrumentViewTracker as useFirstView } from '@korvane/instruments';
import { useDynamicEffect } from '@korvane/utils';
import { useIsFocused } from '@react-navigation/native';
import { EVERY_RETURN, useForegroundTransition } from '../../hooks/use-foreground-transition';

/** Logs each time the user opens the page or returns to it. */
export const useInstrumentViewTracker = (
  symbol: string,
  currency: string,
  ownCurrency?: string,
) => {
  const isFocused = useIsFocused();
  const { trackView } = useFirstView(symbol, currency, ownCurrency);
  const track = () => {
    if (isFocused) trackView();
  };
  useDynamicEffect(track, [isFocused]);
  useForegroundTransition(track, EVERY_RETURN);
};
