import { randomInt, randomUUID } from 'node:crypto';
import type { Transaction as Trade } from '../figures/transaction.ts';

export interface Portfolio {
  id: number;
  /** Never as short as a share code. */
  uuid: string;
  broker: string;
  created: string;
  is_sample: boolean;
  /** How it is fed. */
  kind: string;
  name: string;
  owner: string;
  /** In the currency in which the owner entered it. */
  tax_allowance: number;
  tax_allowance_currency?: string;
  tax_allowance_enabled: boolean;
  /** In the order of entry. A change makes a new list: finished figures are known by it. */
  transactions: readonly Readonly<Transaction>[];
  use_for_aggregation: boolean;
}

export interface Transaction extends Trade {
  id: number;
  /** When it was entered for the owner, if he hasn't done it himself. */
  booked?: string;
  description: string;
  /** Where a crypto currency was sent. */
  destination: string;
  is_price_estimated: boolean;
  is_timestamp_estimated: boolean;
  security_name: string;
  source: 'SYSTEM' | 'USER';
}

/** Whoever has the code sees one portfolio, or all that its owner counts together. */
export interface Share {
  code: string;
  /** What all amounts are multiplied with, so that viewers learn no real one; null if they may. */
  cover: number | null;
  hides_author: boolean;
  owner: string;
  /** Null for all portfolios as one. */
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

/** All amounts in one currency, and nothing known but what is given. */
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

/** Never one that was deleted, which applications may still remember. */
function createId(): number {
  return randomInt(10 ** 6, 10 ** 9);
}
