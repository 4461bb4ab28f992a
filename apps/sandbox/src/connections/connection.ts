/** What a provider says somebody has there, and since when. */
export interface Holding {
  symbol: string;
  /** As they are counted today; a decimal text, so that it stays exact. */
  units: string;
  monthsAgo: number;
}

type Flow = 'create' | 'manual_update' | 'reattach' | 'renew';

/** What differs between connections of several providers. Nothing that opens an account. */
interface Details {
  bank_id?: number;
  bic?: string;
  credentials_saved?: boolean;
  is_supported?: boolean;
  wallet_address?: string;
}

/** Keeps one portfolio as an account elsewhere is. */
export interface Connection {
  id: number;
  /** Which account it reads, as its provider numbers them: never a key, a token or a password. */
  account: string;
  broker_name: string;
  details: Details;
  flow: Flow;
  holdings: readonly Holding[];
  /** Its owner has to allow it again. */
  is_outdated: boolean;
  last_update: string | null;
  owner: string;
  /** How many questions are still answered with "not ready". */
  pending: number;
  /** Nothing until its owner has chosen one. */
  portfolio: string | null;
  slug: string;
  type: ConnectionType;
}

declare module '../state/state.ts' {
  interface State {
    connections: Connection[];
  }
}

interface Kind {
  /** How a portfolio that it fills is called, and how after it is gone. */
  dashboard: string;
  disconnected?: string;
  extra: string;
  /** Whether its provider asks for consent again after some months. */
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

/** As the application asks for it. */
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
