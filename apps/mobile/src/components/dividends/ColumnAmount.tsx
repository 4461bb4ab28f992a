import { Typography } from '@korvane/ui-kit';
import type { ComponentProps } from 'react';

type Props = Omit<ComponentProps<typeof Typography.Numeric>, 'children'> & {
  children: string;
  /** Of the longest amount in the column. */
  length: number;
};

const BLANK = '\u00a0';

/**
 * An amount under others. Blanks make all of them as long as the longest, so that they shrink to the
 * same size where that one finds no room: digits and blanks are equally wide.
 */
export const ColumnAmount = ({ children, length, ...props }: Props) => (
  <Typography.Numeric adjustsFontSizeToFit numberOfLines={1} {...props}>
    {children.padStart(length, BLANK)}
  </Typography.Numeric>
);
