import { ProgressBar } from '@korvane/ui-kit';
import { useFakeProgress } from '@korvane/utils';
import type { ComponentProps } from 'react';

type Props = Omit<ComponentProps<typeof ProgressBar>, 'initial'> & {
  /** Where it slows down; it never passes it. */
  percent: number;
  /** Milliseconds between two steps. */
  interval?: number;
};

/** For waits of which nobody knows how long they take. */
export const FakeProgressBar = ({ percent, interval, ...props }: Props) => (
  <ProgressBar {...props} initial percent={useFakeProgress({ percent, interval })} />
);
