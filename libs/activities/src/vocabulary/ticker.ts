interface Instrument {
  symbol: string;
  ticker: string | null;
  short_name?: string | null;
}

interface TickerOptions {
  symbol?: string | null;
  activity?: { securities?: readonly { instrument?: Instrument | null }[] | null } | null;
}

/** The ticker of one of the post's instruments, or its name if it has none. */
export const getTickerBySymbol = ({ symbol, activity }: TickerOptions): string => {
  const instrument =
    symbol && activity?.securities?.find((one) => one.instrument?.symbol === symbol)?.instrument;
  return (instrument && (instrument.ticker || instrument.short_name)) || '';
};
