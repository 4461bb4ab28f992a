/** The exchanges people use most. */
export const ExchangeSlug = {
  BINANCE: 'binance',
  BINANCEUS: 'binanceus',
  BITFINEX: 'bitfinex',
  BITFLYER: 'bitflyer',
  BITSTAMP: 'bitstamp',
  COINBASE: 'coinbase',
  CRYPTOCOM: 'cryptocom',
  ETORO: 'etoro',
  FTX: 'ftx',
  FTX_US: 'ftxus',
  GATEIO: 'gateio',
  GEMINI: 'gemini',
  HUOBI: 'huobiglobal',
  KRAKEN: 'kraken',
  KUCOIN: 'kucoin',
} as const;
export type ExchangeSlug = (typeof ExchangeSlug)[keyof typeof ExchangeSlug];
