interface TickerOptions {
  symbol?: string | null;
  activity?: {
    securities?:
      | readonly { instrument?: { symbol: string; ticker: string | null } | null }[]
      | null;
  } | null;
}

/** How a post's instrument is called in short. */
export const getTickerBySymbol = ({ symbol, activity }: TickerOptions): string =>
  (symbol &&
    activity?.securities?.find(({ instrument }) => instrument?.symbol === symbol)?.instrument
      ?.ticker) ||
  '';
