import { type InstrumentDetails, useGetTimeseriesQuery } from '@korvane/instruments';
import { RStyleSheet } from '@korvane/ui-kit';
import { TimeseriesPeriod } from '@korvane/utils';
import { memo } from 'react';
import { AfterFirstScreen } from '../../../components/AfterFirstScreen';
import { makeLazyComponent } from '../../../navigation/make-lazy-component';
import { CollapsibleScrollView } from '../../../ui-kit/TabView/CollapsibleScrollView';
import { useQuotation } from '../quotation';
import { SecurityDescription } from './SecurityDescription';

const Facts = makeLazyComponent(async () => (await import('./Facts')).Facts);

type Props = { index: number; instrument: InstrumentDetails };

/** What there is to know of an instrument, whoever owns it. */
export const FundamentalsTab = memo(({ index, instrument }: Props) => {
  const { fundamentals, symbol, tags } = instrument;
  const currency = useQuotation(instrument).asked;
  // Asked for here, and so together with the chart, which shows the same.
  const today = useGetTimeseriesQuery({
    variables: { currency, isin: symbol, period: TimeseriesPeriod.INTRADAY },
  });
  return (
    <CollapsibleScrollView index={index} style={styles.tab}>
      <SecurityDescription fundamentals={fundamentals} style={styles.description} tags={tags} />
      <AfterFirstScreen>
        <Facts instrument={instrument} today={today} />
      </AfterFirstScreen>
    </CollapsibleScrollView>
  );
});

const styles = RStyleSheet.create({
  tab: { paddingHorizontal: 16 },
  description: { marginBottom: 24 },
});
