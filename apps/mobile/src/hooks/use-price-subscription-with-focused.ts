import { usePriceSubscription } from '@korvane/instruments';
import { useIsFocused } from '@react-navigation/native';

/** The current price, which is only updated while the screen is focused. */
export const usePriceSubscriptionWithFocused = ({
  options,
  ...props
}: Parameters<typeof usePriceSubscription>[0]) =>
  usePriceSubscription({ ...props, options: { ...options, focused: useIsFocused() } });
