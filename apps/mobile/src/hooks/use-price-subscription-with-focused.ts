import { usePriceSubscription } from '@korvane/instruments';
import { useIsFocused } from '@react-navigation/native';

/** The current price, which rests while another screen is in front. */
export const usePriceSubscriptionWithFocused = ({
  options,
  ...props
}: Parameters<typeof usePriceSubscription>[0]) =>
  usePriceSubscription({ ...props, options: { ...options, focused: useIsFocused() } });
