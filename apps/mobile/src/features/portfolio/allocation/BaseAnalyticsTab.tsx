import type { AllocationGroup, AllocationPosition } from '@korvane/portfolio';
import { useRowHeight } from '@korvane/ui-kit';
import { useDebouncedCallback, useMountEffect } from '@korvane/utils';
import { useRef } from 'react';
import { FlatList } from 'react-native';
import {
  defaultIndex,
  getActiveSlice,
  isDefaultIndex,
} from '../../../components/chart/donut/slices';
import { runLayoutAnimation } from '../../../navigation/layout-animations';
import { AnalyticsOverviewChart } from './AnalyticsOverviewChart';
import { AnalyticsRatioHeader } from './AnalyticsRatioHeader';
import { AnalyticsSecurityRatio } from './AnalyticsSecurityRatio';
import { LINE_HEIGHT, LIST, ROW_HEIGHT } from './list-layout';
import { useItemIndex } from './use-item-index';

type Props = {
  data: readonly AllocationGroup[];
  /** What the portfolio is worth. */
  total: number;
  /** The group that is open from the beginning. */
  defaultSection?: number;
};

/** A group, or a position of the opened one; with its place among its like. */
type Row = { group: AllocationGroup; position?: AllocationPosition; index: number };

/** The list has been drawn anew by then. */
const SCROLL_DELAY = 300;

/** The groups of a portfolio, as slices and as rows; one of them can be opened. */
export const BaseAnalyticsTab = ({ data, total, defaultSection }: Props) => {
  const rowHeight = useRowHeight(ROW_HEIGHT);
  const list = useRef<FlatList<Row>>(null);
  const [opened, open] = useItemIndex(data, defaultSection);
  const slices = data[opened]?.positions ?? data;
  const [selected, select] = useItemIndex(slices);
  const [held, hold] = useItemIndex(slices);
  const active = getActiveSlice(held, selected);
  const hasOpened = !isDefaultIndex(opened);

  const scrollTo = useDebouncedCallback((offset: number) => {
    list.current?.scrollToOffset({ animated: true, offset });
  }, SCROLL_DELAY);
  useMountEffect(() => {
    if (hasOpened) scrollTo(opened * LINE_HEIGHT);
  });

  const toggle = (index: number) => {
    const isClosing = index === opened || isDefaultIndex(index);
    select(defaultIndex);
    open(isClosing ? defaultIndex : index);
    runLayoutAnimation({ duration: 200 });
    // Closed groups are rows, and lines beside an open one.
    scrollTo(isClosing ? Math.max(index, 0) * rowHeight : index * LINE_HEIGHT);
  };
  const pressSlice = (index: number) => {
    if (!hasOpened) {
      toggle(index);
      return;
    }
    select(index === selected ? defaultIndex : index);
    // Right below the line of the group, which stays at the top.
    scrollTo(opened * LINE_HEIGHT + index * rowHeight);
  };

  const rows = data.flatMap((group, index): Row[] => [
    { group, index },
    ...(index === opened
      ? group.positions.map((position, at) => ({ group, position, index: at }))
      : []),
  ]);
  const getItemLayout = (_: unknown, index: number) => {
    if (!hasOpened) return { index, length: rowHeight, offset: rowHeight * index };
    const rowsAbove = Math.min(Math.max(index - opened - 1, 0), slices.length);
    return {
      index,
      length: rows[index]?.position ? rowHeight : LINE_HEIGHT,
      offset: rowsAbove * rowHeight + (index - rowsAbove) * LINE_HEIGHT,
    };
  };

  return (
    <>
      <AnalyticsOverviewChart
        data={data}
        highlightedSection={active}
        onBackgroundClick={() =>
          isDefaultIndex(selected) ? toggle(defaultIndex) : select(defaultIndex)
        }
        onSlicePress={pressSlice}
        openedSection={opened}
        total={total}
      />
      <FlatList
        {...LIST}
        data={rows}
        extraData={active}
        getItemLayout={getItemLayout}
        keyExtractor={getKey}
        ref={list}
        renderItem={({ item }) =>
          item.position ? (
            <AnalyticsSecurityRatio
              highlightedSection={active}
              index={item.index}
              item={item.position}
              setHighlightedSection={hold}
            />
          ) : (
            <AnalyticsRatioHeader
              highlightedSection={active}
              index={item.index}
              name={item.group.name}
              onPress={toggle}
              openedSection={opened}
              ratio={item.group.ratio}
              returns={item.group.returns}
              setHighlightedSection={hold}
            />
          )
        }
        stickyHeaderIndices={hasOpened ? [opened] : undefined}
      />
    </>
  );
};

const getKey = ({ group, position }: Row) => `${group.originalName} ${position?.isin ?? ''}`;
