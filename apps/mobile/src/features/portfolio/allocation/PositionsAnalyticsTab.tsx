import { type AllocationPosition, usePortfolioContext } from '@korvane/portfolio';
import { useTranslation } from '@korvane/translations';
import { useRef } from 'react';
import { FlatList } from 'react-native';
import { useRowLayout } from '../../../controls/use-row-layout';
import { useCurrency } from '../../../store/selectors/settings';
import { AnalyticsSecurityRatio } from './AnalyticsSecurityRatio';
import { AnalyticsChart } from './donut/AnalyticsChart';
import {
  defaultIndex,
  getActiveSlice,
  getChartSectorsByPositions,
  getHighlightedText,
} from './donut/slices';
import { LIST, ROW_HEIGHT } from './list-layout';
import { useItemIndex } from './use-item-index';

/** Shows all positions of a portfolio as slices and rows. */
export const PositionsAnalyticsTab = ({ data }: { data: readonly AllocationPosition[] }) => {
  const { t, i18n } = useTranslation();
  const currency = useCurrency();
  const { returnType } = usePortfolioContext();
  const getItemLayout = useRowLayout(ROW_HEIGHT);
  const list = useRef<FlatList<AllocationPosition>>(null);
  const [selected, select] = useItemIndex(data);
  const [held, hold] = useItemIndex(data);
  const active = getActiveSlice(held, selected);
  const position = data[active];

  const press = (index: number) => {
    select(index === selected ? defaultIndex : index);
    list.current?.scrollToIndex({ animated: true, index });
  };
  const text = position
    ? getHighlightedText(position, returnType, i18n.language, currency)
    : { title: String(data.length), description: t('dashboard:position', { count: data.length }) };
  return (
    <>
      <AnalyticsChart
        {...text}
        activeSlice={active}
        half
        onBackgroundClick={() => select(defaultIndex)}
        onSlicePress={press}
        sections={getChartSectorsByPositions(data) ?? []}
      />
      <FlatList
        {...LIST}
        data={data}
        extraData={active}
        getItemLayout={getItemLayout}
        keyExtractor={getKey}
        ref={list}
        renderItem={({ item, index }) => (
          <AnalyticsSecurityRatio
            highlightedSection={active}
            index={index}
            item={item}
            setHighlightedSection={hold}
          />
        )}
      />
    </>
  );
};

const getKey = ({ isin }: AllocationPosition) => isin;
