/** A position in an account of a provider, and since when it is held. */
export interface Holding {
  symbol: string;
  /** In today's units, after all splits; a decimal text, so that it is exact. */
  units: string;
  monthsAgo: number;
}

type Flow = 'create' | 'manual_update' | 'reattach' | 'renew';

/** Fields that only some providers have. They contain no credentials. */
interface Details {
  bank_id?: number;
  bic?: string;
  credentials_saved?: boolean;
  is_supported?: boolean;
  wallet_address?: string;
}

/** Keeps a portfolio up to date with an account at a provider. */
export interface Connection {
  /** Each type has its own numbers, so a connection is only identified by both. */
  id: number;
  /** The provider's id of the account; never a key, a token or a password. */
  account: string;
  broker_name: string;
  details: Details;
  flow: Flow;
  holdings: readonly Holding[];
  /** The owner has to renew the consent. */
  is_outdated: boolean;
  last_update: string | null;
  owner: string;
  /** The number of requests that are still answered with "not ready". */
  pending: number;
  /** Null until the owner has chosen one. */
  portfolio: string | null;
  slug: string;
  type: ConnectionType;
}

declare module '../state/state.ts' {
  interface State {
    connections: Connection[];
    /** The number of connections of each type that were ever created. */
    connectionCounts: Partial<Record<ConnectionType, number>>;
  }
}

interface Kind {
  /** The kind of a connected portfolio. */
  dashboard: string;
  /** Its kind after the connection was removed; by default "MANUAL". */
  disconnected?: string;
  extra: string;
  /** Whether the consent ends after some months. */
  runsOut: boolean;
}

export type ConnectionType = keyof typeof KINDS;

const KINDS = {
  Binance: { dashboard: 'BINANCE', extra: 'BinanceAdapterConnectionExtra', runsOut: false },
  Bitpanda: {
    dashboard: 'BITPANDA',
    disconnected: 'BITPANDA_DISCONNECTED',
    extra: 'BitpandaAdapterConnectionExtra',
    runsOut: true,
  },
  Coinbase: { dashboard: 'COINBASE', extra: 'CoinbaseAdapterConnectionExtra', runsOut: false },
  Flanks: { dashboard: 'IMPORT', extra: 'FlanksAdapterConnectionExtra', runsOut: true },
  Openbanking: {
    dashboard: 'OPEN_BANKING',
    extra: 'OpenbankingAdapterConnectionExtra',
    runsOut: true,
  },
  Plaid: { dashboard: 'PLAID', extra: 'PlaidAdapterConnectionExtra', runsOut: true },
  ScalableScraper: {
    dashboard: 'SCALABLE_SCRAPER',
    disconnected: 'SCALABLE_SCRAPER_DISCONNECTED',
    extra: 'ScalableAdapterConnectionExtra',
    runsOut: true,
  },
  TradeRepublicScraper: {
    dashboard: 'TRADE_REPUBLIC_SCRAPER',
    disconnected: 'TRADE_REPUBLIC_SCRAPER_DISCONNECTED',
    extra: 'TradeRepublicAdapterConnectionExtra',
    runsOut: true,
  },
  Wallet: { dashboard: 'WALLET', extra: 'WalletAdapterConnectionExtra', runsOut: false },
} as const satisfies Record<string, Kind>;

export const CONNECTION_KINDS: Readonly<Record<ConnectionType, Kind>> = KINDS;

/** The API's record of a connection. */
export function describeConnection(connection: Connection) {
  const { id, broker_name, details, flow, is_outdated, last_update, pending, slug, type } =
    connection;
  const isReady = pending === 0;
  return {
    id,
    broker_name,
    extra: {
      __typename: CONNECTION_KINDS[type].extra,
      is_supported: true,
      ...details,
      is_manual_update_available: isReady && !is_outdated,
      last_flow: flow,
      last_update,
      type,
      user_action_required: is_outdated,
    },
    is_ready: isReady,
    slug,
    type,
  };
}
