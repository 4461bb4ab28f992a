import { SortingFilters, usePortfolioContext, usePositionOrder } from '@korvane/portfolio';
import { ReturnPeriod, ReturnType } from '@korvane/settings';
import { useTranslation } from '@korvane/translations';
import { useListRow, useRowHeight } from '@korvane/ui-kit';
import { createEnumTypeguard, runAfterInteractions } from '@korvane/utils';
import { useEffect, useRef } from 'react';
import { FlatList, type StyleProp, type ViewStyle } from 'react-native';
import { useDispatch } from 'react-redux';
import { useBottomSheetControllers } from '../../../controls/BottomSheet/use-bottom-sheet-controllers';
import { useRowLayout } from '../../../controls/use-row-layout';
import { whenLinkIsShown } from '../../../navigation/linked-screen';
import { makeLazySheet } from '../../../navigation/make-lazy-sheet';
import { useCurrency, usePeriods, useSorting } from '../../../store/selectors/settings';
import {
  setPeriodsPositions,
  setReturnType,
  setSortingPositions,
} from '../../../store/settings-slice';
import { TEST_IDS } from '../../../test-ids';
import { fetchInstrumentPageAhead } from '../../instrument/load-instrument-page';
import { Section, SectionAction } from '../Section';
import { ENCLOSED, POSITION_HEIGHT } from './BasePosition';
import { Position } from './Position';
import type { PositionFilter } from './PositionFilters';
import { RowInSight } from './RowInSight';

const PositionFilters = makeLazySheet(async () => {
  const { PositionFilters } = await import('./PositionFilters');
  return PositionFilters;
});

/** Shows the positions in the chosen order. */
export const PortfolioPositions = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  const { t } = useTranslation();
  const { uuid, shared, covered } = usePortfolioContext();
  const [isOpen, open, close] = useBottomSheetControllers();
  const currency = useCurrency();
  const timespan = usePeriods().positions;
  const chosen = useSorting().positions;
  // An order by value would reveal something about hidden amounts.
  const isHidden = shared && covered;
  const sorting = isHidden ? SortingFilters.relativeReturn : chosen;
  const select = useSelect();
  const getItemLayout = useRowLayout(POSITION_HEIGHT);
  const height = useRowHeight(POSITION_HEIGHT);
  const list = useRef<FlatList>(null);
  const Row = useListRow();
  useEffect(() => runAfterInteractions(() => whenLinkIsShown(fetchInstrumentPageAhead)), []);

  const order = usePositionOrder(uuid, sorting, timespan);
  if (order.length === 0) return null;
  return (
    <Section
      style={style}
      testID={TEST_IDS.PORTFOLIO_SCREEN.POSITIONS}
      title={t('dashboard:positions')}
      titleEnd={
        <SectionAction
          accessibilityValue={{ text: `${timespan}_${sorting}` }}
          onPress={open}
          testID={TEST_IDS.PORTFOLIO_SCREEN.FILTERS}
        >
          {t(
            timespan === ReturnPeriod.ALLTIME
              ? 'dashboard:positions_option_since_buy'
              : 'dashboard:positions_option_daily_trend',
          )}
        </SectionAction>
      }
    >
      <FlatList
        CellRendererComponent={Row}
        data={order}
        getItemLayout={getItemLayout}
        keyExtractor={getKey}
        ref={list}
        renderItem={({ item, index }) => (
          <RowInSight height={height} index={index} list={list}>
            <Position currency={currency} isin={item} timespan={timespan} />
          </RowInSight>
        )}
        style={ENCLOSED}
        // The same as on other pages: three screens above and below the visible one.
        windowSize={7}
      />
      <PositionFilters
        covered={isHidden}
        onClose={close}
        onSelect={select}
        open={isOpen}
        sorting={sorting}
        timespan={timespan}
      />
    </Section>
  );
};

const getKey = (isin: string) => isin;

/** Sorting by a return also shows that kind of return in the rows. */
const useSelect = () => {
  const dispatch = useDispatch();
  return (value: PositionFilter) => {
    if (isPeriod(value)) {
      dispatch(setPeriodsPositions(value));
      return;
    }
    dispatch(setSortingPositions(value));
    if (isReturnType(value)) dispatch(setReturnType(value));
  };
};

const isPeriod = createEnumTypeguard(ReturnPeriod);
const isReturnType = createEnumTypeguard(ReturnType);
