import { randomInt, randomUUID } from 'node:crypto';
import type { Transaction as Trade } from '../figures/transaction.ts';

export interface Portfolio {
  id: number;
  /** Longer than a share code, because the application distinguishes them by their length. */
  uuid: string;
  broker: string;
  created: string;
  is_sample: boolean;
  /** How it gets its transactions. */
  kind: string;
  name: string;
  owner: string;
  /** In the currency in which the owner entered it. */
  tax_allowance: number;
  tax_allowance_currency?: string;
  tax_allowance_enabled: boolean;
  /** In the order of entry. A change creates a new list, because the figures are cached by it. */
  transactions: readonly Readonly<Transaction>[];
  use_for_aggregation: boolean;
}

export interface Transaction extends Trade {
  id: number;
  /** When the sandbox booked it; undefined if that is no news for the owner. */
  booked?: string;
  description: string;
  /** The receiving address of a crypto currency. */
  destination: string;
  is_price_estimated: boolean;
  is_timestamp_estimated: boolean;
  security_name: string;
  source: 'SYSTEM' | 'USER';
}

/** A share code for one portfolio or for the aggregated one. */
export interface Share {
  code: string;
  /** The factor for all amounts, which hides the real ones; null if they are visible. */
  cover: number | null;
  hides_author: boolean;
  owner: string;
  /** Null for all portfolios together. */
  portfolio: string | null;
  views: number;
}

declare module '../state/state.ts' {
  interface State {
    portfolios: Portfolio[];
    shares: Share[];
  }
}

export function createPortfolio(
  known: Partial<Portfolio> & Pick<Portfolio, 'created' | 'name' | 'owner'>,
): Portfolio {
  return {
    id: createId(),
    uuid: randomUUID(),
    broker: 'N/A',
    is_sample: false,
    kind: 'MANUAL',
    tax_allowance: 0,
    tax_allowance_enabled: false,
    transactions: [],
    use_for_aggregation: true,
    ...known,
  };
}

/** Creates a transaction with all amounts in one currency and defaults for the other fields. */
export function createTransaction(currency: string, known: Partial<Transaction> = {}): Transaction {
  return {
    id: createId(),
    costs: '0',
    costs_currency: currency,
    current_price: null,
    current_price_currency: currency,
    description: '',
    destination: '',
    is_price_estimated: false,
    is_timestamp_estimated: false,
    isin: '',
    price: '0',
    price_currency: currency,
    security_name: '',
    source: 'USER',
    taxes: '0',
    taxes_currency: currency,
    timestamp: '',
    transaction_type: 'BUYING',
    units: '0',
    ...known,
  };
}

/** Ids of deleted items aren't used again, because applications may have cached them. */
function createId(): number {
  return randomInt(10 ** 6, 10 ** 9);
}
