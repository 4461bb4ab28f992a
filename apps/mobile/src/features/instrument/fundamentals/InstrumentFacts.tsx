/*
 * Puts together the identifiers, the key figures and the part that fits the kind of instrument:
 * fund breakdowns or analyst ratings. Its main work is to feed Financials with figures in one
 * unit, since an instrument quoted in percent may need its price and performance from a second
 * request.
 */
import {
  fundamentalsIs,
  type InstrumentDetails,
  type useGetTimeseriesQuery,
  useInstrumentDetails,
} from '@korvane/instruments';
import { useTranslation } from '@korvane/translations';
import { useQuotation } from '../quotation';
import { AnalystRatings } from './AnalystRatings';
import { Financials } from './Financials';
import { ETF, MutualFund } from './Fund';
import { KeySecurityInformation } from './KeySecurityInformation';

type Props = {
  instrument: InstrumentDetails;
  /** The prices of the last trading day, which may be today. */
  day: Pick<ReturnType<typeof useGetTimeseriesQuery>, 'eod' | 'isInitialLoading' | 'timeseries'>;
};

/** Shows the figures of an instrument. */
export const InstrumentFacts = ({ instrument, day }: Props) => {
  const { i18n } = useTranslation();
  const { category, currency, fundamentals, symbol, ticker } = instrument;
  const quotation = useQuotation(instrument);
  const { eod, isInitialLoading, timeseries } = day;
  // The second request is needed only for a percent quotation whose asked currency differs from
  // that of the instrument. With 'USD' and 'EUR' it is sent; with 'EUR' twice it is skipped.
  const isSameUnit = !quotation.isPercent || currency === quotation.asked;
  // Price ranges in another currency than the price can't be compared with it.
  const { details: inOwnCurrency } = useInstrumentDetails({
    skip: isSameUnit,
    variables: { currency: quotation.asked, lang: i18n.language, symbol, useFallback: false },
  });
  // Undefined until the second request has an answer; the current price is then 0 and the
  // performance is missing, instead of figures in the wrong currency.
  const quoted = isSameUnit ? instrument : inOwnCurrency;

  return (
    <>
      <KeySecurityInformation category={category} symbol={symbol} ticker={ticker} />
      <Financials
        arePricesComing={isInitialLoading && !instrument.noIntradayData}
        currency={quotation.isPercent ? quotation.currency : currency}
        currentPrice={quoted?.lastValue?.value ?? 0}
        eod={quotation.isPercent ? eod : instrument.eodValue}
        fundamentals={fundamentals}
        isPercent={quotation.isPercent}
        performance={quoted?.performance}
        timeseries={timeseries}
      />
      {fundamentalsIs.etf(fundamentals) && (
        <ETF fundamentals={fundamentals} language={i18n.language} symbol={symbol} />
      )}
      {fundamentalsIs.mutualFund(fundamentals) && <MutualFund fundamentals={fundamentals} />}
      {fundamentalsIs.stock(fundamentals) && (
        <AnalystRatings category={category} fundamentals={fundamentals} />
      )}
    </>
  );
};
