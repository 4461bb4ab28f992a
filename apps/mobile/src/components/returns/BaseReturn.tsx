import { PerformanceValue } from '@korvane/ui-kit';
import type { ComponentProps } from 'react';

type PerformanceValueProps = ComponentProps<typeof PerformanceValue>;

/** Style properties that all returns share. */
export type ReturnLook = Omit<PerformanceValueProps, 'children' | 'isPositive'>;
type Props = ReturnLook & { text: string; isPositive?: boolean };

export const BaseReturn = ({ text, size = 'small', ...props }: Props) => (
  <PerformanceValue {...props} size={size}>
    {text}
  </PerformanceValue>
);

/** A value that can't be calculated is shown as neither a gain nor a loss. */
export const getLook = (value: number): ReturnLook =>
  Number.isFinite(value) ? {} : { colored: false, withIcon: false };
