import { useDebouncedCallback } from '@korvane/utils';
import { type RefObject, useState } from 'react';
import type { SectionList } from 'react-native';
import { AverageDividendsChart, type AverageDividendsChartProps } from './AverageDividendsChart';
import type { DividendsChartGroup } from './chart-group';

type Props = Omit<AverageDividendsChartProps, 'selected' | 'onSelect'> & {
  /** The titles of the list's sections, in its order. */
  sectionMarkers: readonly string[];
  // biome-ignore lint/suspicious/noExplicitAny: it is only scrolled, whatever it lists.
  listRef: RefObject<SectionList<any, any> | null>;
};

/**
 * A tap on a bar sets it off, and brings its section of the list below to the top. One beside the
 * bars leaves all alike.
 */
export const AverageChartWithScroll = ({ sectionMarkers, listRef, ...props }: Props) => {
  const [selected, setSelected] = useState('');
  const scrollTo = useDebouncedCallback((group: string) => {
    const sectionIndex = Math.max(sectionMarkers.indexOf(group), 0);
    if (sectionMarkers.length > 0) {
      // To its first row: a browser doesn't know where a header is that sticks.
      listRef.current?.scrollToLocation({ sectionIndex, itemIndex: 1 });
    }
  }, 300);

  const select = ({ group, dividends }: DividendsChartGroup) => {
    // Beside the bars.
    if (dividends.length === 0) return setSelected('');
    if (dividends.every(({ amount }) => amount === 0)) return;
    setSelected(group === selected ? '' : group);
    scrollTo(group);
  };
  return <AverageDividendsChart {...props} onSelect={select} selected={selected} />;
};
