import { Typography } from '@korvane/ui-kit';
import type { ComponentProps } from 'react';

type Props = Omit<ComponentProps<typeof Typography.Numeric>, 'children'> & {
  children: string;
  /** Length of the longest amount in the column. */
  length: number;
};

const BLANK = '\u00a0';

/**
 * An amount in a column. All amounts are padded to the same length, so that they shrink to the same
 * size if there isn't enough space. Digits and spaces have the same width.
 */
export const ColumnAmount = ({ children, length, ...props }: Props) => (
  <Typography.Numeric adjustsFontSizeToFit numberOfLines={1} {...props}>
    {children.padStart(length, BLANK)}
  </Typography.Numeric>
);
