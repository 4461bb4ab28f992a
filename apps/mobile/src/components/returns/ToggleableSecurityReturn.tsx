import type { Nullish } from '@korvane/utils';
import { ToggleableReturn, type ToggleableReturnProps } from './ToggleableReturn';

type Props = Omit<ToggleableReturnProps, 'absolute' | 'relative' | 'value'> & {
  /** The price now, and at the end of the last trading day. */
  value: number;
  eod: number | Nullish;
};

/** What an instrument has gained or lost today. */
export const ToggleableSecurityReturn = ({ value, eod, ...props }: Props) => {
  // Nothing is worth 0: without a price to compare with, there is no return.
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
