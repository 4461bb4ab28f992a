import { useDebouncedCallback } from '@korvane/utils';
import { type RefObject, useState } from 'react';
import type { SectionList } from 'react-native';
import { AverageDividendsChart, type AverageDividendsChartProps } from './AverageDividendsChart';
import type { DividendsChartGroup } from './chart-group';

type Props = Omit<AverageDividendsChartProps, 'selected' | 'onSelect'> & {
  /** Titles of the list's sections, in the same order. */
  sectionMarkers: readonly string[];
  // biome-ignore lint/suspicious/noExplicitAny: the type of the rows doesn't matter for scrolling.
  listRef: RefObject<SectionList<any, any> | null>;
};

/**
 * A press on a bar highlights it and scrolls the list below to its section. A press beside the bars
 * removes the highlight.
 */
export const AverageChartWithScroll = ({ sectionMarkers, listRef, ...props }: Props) => {
  const [selected, setSelected] = useState('');
  const scrollTo = useDebouncedCallback((group: string) => {
    const sectionIndex = Math.max(sectionMarkers.indexOf(group), 0);
    if (sectionMarkers.length > 0) {
      // Scrolls to the first row, because browsers can't locate a sticky header.
      listRef.current?.scrollToLocation({ sectionIndex, itemIndex: 1 });
    }
  }, 300);

  const select = ({ group, dividends }: DividendsChartGroup) => {
    // A press beside the bars.
    if (dividends.length === 0) return setSelected('');
    if (dividends.every(({ amount }) => amount === 0)) return;
    setSelected(group === selected ? '' : group);
    scrollTo(group);
  };
  return <AverageDividendsChart {...props} onSelect={select} selected={selected} />;
};
