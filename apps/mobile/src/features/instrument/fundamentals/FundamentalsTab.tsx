import {
  fundamentalsIs,
  getBerlinDay,
  type InstrumentDetails,
  useGetTimeseriesQuery,
} from '@korvane/instruments';
import { useTranslation } from '@korvane/translations';
import { RStyleSheet } from '@korvane/ui-kit';
import { TimeseriesPeriod } from '@korvane/utils';
import { memo } from 'react';
import { AfterFirstScreen } from '../../../components/AfterFirstScreen';
import { CollapsibleScrollView } from '../../../ui-kit/TabView/CollapsibleScrollView';
import { useQuotation } from '../quotation';
import { AnalystRatings } from './AnalystRatings';
import { Financials } from './Financials';
import { ETF, MutualFund } from './Fund';
import { KeySecurityInformation } from './KeySecurityInformation';
import { SecurityDescription } from './SecurityDescription';

type Props = { index: number; instrument: InstrumentDetails; symbol: string };

/** What there is to know of an instrument, whoever owns it. */
export const FundamentalsTab = memo(({ index, instrument, symbol }: Props) => {
  const { i18n } = useTranslation();
  const { category, currency, fundamentals, performance, tags, ticker } = instrument;
  const quotation = useQuotation(instrument);
  const { eod, isInitialLoading, timeseries } = useGetTimeseriesQuery({
    variables: { currency: quotation.asked, isin: symbol, period: TimeseriesPeriod.INTRADAY },
  });
  // Spans in another currency than that of the price say nothing about it.
  const isSameUnit = !quotation.isPercent || currency === quotation.asked;

  return (
    <CollapsibleScrollView index={index} style={styles.tab}>
      <SecurityDescription fundamentals={fundamentals} style={styles.description} tags={tags} />
      <AfterFirstScreen>
        <KeySecurityInformation category={category} symbol={symbol} ticker={ticker} />
        <Financials
          arePricesComing={isInitialLoading && !instrument.noIntradayData}
          currency={quotation.isPercent ? quotation.currency : currency}
          currentPrice={quotation.lastValue}
          eod={quotation.isPercent ? eod : instrument.eodValue}
          fundamentals={fundamentals}
          isPercent={quotation.isPercent}
          performance={isSameUnit ? performance : null}
          // At night and at weekends, the prices are those of a day before.
          timeseries={isToday(timeseries[0]?.timestamp) ? timeseries : []}
        />
        {fundamentalsIs.etf(fundamentals) && (
          <ETF fundamentals={fundamentals} language={i18n.language} symbol={symbol} />
        )}
        {fundamentalsIs.mutualFund(fundamentals) && <MutualFund fundamentals={fundamentals} />}
        {fundamentalsIs.stock(fundamentals) && (
          <AnalystRatings category={category} fundamentals={fundamentals} />
        )}
      </AfterFirstScreen>
    </CollapsibleScrollView>
  );
});

const isToday = (timestamp: string | undefined) =>
  Boolean(timestamp) && getBerlinDay(Date.parse(timestamp ?? '')) === getBerlinDay(Date.now());

const styles = RStyleSheet.create({
  tab: { paddingHorizontal: 16 },
  description: { marginBottom: 24 },
});
