import type { RowInSightProps } from './row-in-sight';

/** Browsers are fast enough to update every row, and skip drawing those that aren't in sight. */
export const RowInSight = ({ children }: RowInSightProps) => children;
