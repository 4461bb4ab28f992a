interface TickerOptions {
  symbol?: string | null;
  activity?: {
    securities?:
      | readonly { instrument?: { symbol: string; ticker: string | null } | null }[]
      | null;
  } | null;
}

/** The ticker of one of the post's instruments. */
export const getTickerBySymbol = ({ symbol, activity }: TickerOptions): string =>
  (symbol &&
    activity?.securities?.find(({ instrument }) => instrument?.symbol === symbol)?.instrument
      ?.ticker) ||
  '';
