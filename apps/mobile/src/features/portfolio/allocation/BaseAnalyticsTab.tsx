import type { AllocationGroup, AllocationPosition } from '@korvane/portfolio';
import { useRowHeight } from '@korvane/ui-kit';
import { useDebouncedCallback, useMountEffect } from '@korvane/utils';
import { useRef } from 'react';
import { FlatList } from 'react-native';
import { runLayoutAnimation } from '../../../navigation/layout-animations';
import { AnalyticsOverviewChart } from './AnalyticsOverviewChart';
import { AnalyticsRatioHeader } from './AnalyticsRatioHeader';
import { AnalyticsSecurityRatio } from './AnalyticsSecurityRatio';
import { defaultIndex, getActiveSlice, isDefaultIndex } from './donut/slices';
import { LINE_HEIGHT, LIST, ROW_HEIGHT } from './list-layout';
import { useItemIndex } from './use-item-index';

type Props = {
  data: readonly AllocationGroup[];
  /** The value of the portfolio. */
  total: number;
  /** The group that is open at first. */
  defaultSection?: number;
};

/** A group, or a position of the open group, with its index among the others. */
type Row = { group: AllocationGroup; position?: AllocationPosition; index: number };

type Target = {
  group: number;
  /**
   * 0 is the header of the group; a higher number is one of its rows, which stays below the header.
   */
  place?: number;
  animated?: boolean;
  /** 0 is the top of the list, 1 its end. */
  viewPosition?: number;
};

/** Leaves the list time to render the new rows. */
const SCROLL_DELAY_MS = 300;

/** The groups of a portfolio as slices and rows. One group can be open. */
export const BaseAnalyticsTab = ({ data, total, defaultSection }: Props) => {
  const rowHeight = useRowHeight(ROW_HEIGHT);
  const list = useRef<FlatList<Row>>(null);
  const [opened, open] = useItemIndex(data, defaultSection);
  const slices = data[opened]?.positions ?? data;
  const [selected, select] = useItemIndex(slices);
  const [held, hold] = useItemIndex(slices);
  const active = getActiveSlice(held, selected);
  const hasOpened = !isDefaultIndex(opened);

  const rows = data.flatMap((group, index): Row[] => [
    { group, index },
    ...(index === opened
      ? group.positions.map((position, at) => ({ group, position, index: at }))
      : []),
  ]);

  const scrollTo = useDebouncedCallback(
    ({ group, place = 0, animated = true, viewPosition }: Target) => {
      const index = Math.max(group, 0) + place;
      // New prices may have changed the number of rows.
      if (index >= rows.length) return;
      const viewOffset = place > 0 ? LINE_HEIGHT : 0;
      list.current?.scrollToIndex({ animated, index, viewOffset, viewPosition });
    },
    SCROLL_DELAY_MS,
  );
  useMountEffect(() => {
    if (hasOpened) scrollTo({ group: opened });
  });

  const toggle = (group: number) => {
    select(defaultIndex);
    open(group === opened ? defaultIndex : group);
    runLayoutAnimation({ duration: 200 });
    if (group === opened) scrollTo({ group, animated: false });
    else if (group === 0) scrollTo({ group, place: 2, viewPosition: 0.2 });
    else scrollTo({ group });
  };
  const pressSlice = (index: number) => {
    if (!hasOpened) {
      toggle(index);
      return;
    }
    select(index === selected ? defaultIndex : index);
    // The previous position stays visible, too.
    scrollTo({ group: opened, place: index });
  };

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
