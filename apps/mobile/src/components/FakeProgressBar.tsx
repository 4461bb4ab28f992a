import { ProgressBar } from '@korvane/ui-kit';
import { useFakeProgress } from '@korvane/utils';
import type { ComponentProps } from 'react';

type Props = Omit<ComponentProps<typeof ProgressBar>, 'initial'> & {
  /** The progress slows down near this value and never exceeds it. */
  percent: number;
  /** Milliseconds between two steps. */
  interval?: number;
};

/** Progress bar for tasks of unknown duration. */
export const FakeProgressBar = ({ percent, interval, ...props }: Props) => (
  <ProgressBar {...props} initial percent={useFakeProgress({ percent, interval })} />
);
