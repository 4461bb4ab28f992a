/*
 * Lays out the tab with the description first and the figures below it. The figures sit in
 * AfterFirstScreen and in a module of their own, while the prices of the day are requested right
 * here and handed down as day.
 */
import { type InstrumentDetails, useGetTimeseriesQuery } from '@korvane/instruments';
import { RStyleSheet } from '@korvane/ui-kit';
import { TimeseriesPeriod } from '@korvane/utils';
import { memo } from 'react';
import { AfterFirstScreen } from '../../../components/AfterFirstScreen';
import { CollapsibleScrollView } from '../../../controls/TabView/CollapsibleScrollView';
import { makeLazyComponent } from '../../../navigation/make-lazy-component';
import { useQuotation } from '../quotation';
import { SecurityDescription } from './SecurityDescription';

/**
 * The dynamic import keeps the module out of the initial load, and the function picks its named
 * export.
 */
const InstrumentFacts = makeLazyComponent(
  async () => (await import('./InstrumentFacts')).InstrumentFacts,
);

type Props = { index: number; instrument: InstrumentDetails };

/** Shows the description and figures of an instrument. */
export const FundamentalsTab = memo(({ index, instrument }: Props) => {
  const { fundamentals, symbol, tags } = instrument;
  // InstrumentFacts derives the same currency from the same hook, so the prices in day match what
  // it compares them with.
  const currency = useQuotation(instrument).asked;
  // Requested here, so that it is sent together with the same request of the chart.
  const day = useGetTimeseriesQuery({
    variables: { currency, isin: symbol, period: TimeseriesPeriod.INTRADAY },
  });
  return (
    <CollapsibleScrollView index={index} style={styles.tab}>
      <SecurityDescription fundamentals={fundamentals} style={styles.description} tags={tags} />
      <AfterFirstScreen>
        <InstrumentFacts instrument={instrument} day={day} />
      </AfterFirstScreen>
    </CollapsibleScrollView>
  );
});

const styles = RStyleSheet.create({
  tab: { paddingHorizontal: 16 },
  description: { marginBottom: 24 },
});
