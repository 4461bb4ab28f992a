import type { Nullish } from '@korvane/utils';
import { ToggleableReturn, type ToggleableReturnProps } from './ToggleableReturn';

type Props = Omit<ToggleableReturnProps, 'absolute' | 'relative' | 'value'> & {
  /** The current price, and the one at the end of the last trading day. */
  value: number;
  eod: number | Nullish;
};

/** The gain or loss of an instrument today. */
export const ToggleableSecurityReturn = ({ value, eod, ...props }: Props) => {
  // A price of 0 means that it is unknown, so there is no return.
  const base = eod || Number.NaN;
  return (
    <ToggleableReturn
      {...props}
      absolute={value - base}
      relative={(value / base - 1) * 100}
      value={value}
    />
  );
};
