import type { Holding } from './connection.ts';

interface ExchangeAccount {
  holdings: Holding[];
  name: string;
}

/** The accepted Binance keys. Real ones have 64 letters and digits, so these can't be real. */
export const BINANCE_KEYS = { api_key: 'sandbox-key', api_secret: 'sandbox-secret' };

export const BINANCE: ExchangeAccount = {
  name: 'spot',
  holdings: [
    { symbol: 'BNB', units: '6.4', monthsAgo: 13 },
    { symbol: 'SOL', units: '21.5', monthsAgo: 8 },
    { symbol: 'ADA', units: '1500', monthsAgo: 10 },
  ],
};

/** The Coinbase accounts. */
export const COINBASE: ExchangeAccount[] = [
  {
    name: 'Savings',
    holdings: [
      { symbol: 'BTC', units: '0.085', monthsAgo: 16 },
      { symbol: 'ETH', units: '1.2', monthsAgo: 12 },
    ],
  },
  { name: 'Experiments', holdings: [{ symbol: 'XRP', units: '640', monthsAgo: 6 }] },
];

/** "0.085 BTC, 1.2 ETH" */
export function listHoldings(holdings: readonly Holding[]): string {
  return holdings.map(({ symbol, units }) => `${units} ${symbol}`).join(', ');
}
