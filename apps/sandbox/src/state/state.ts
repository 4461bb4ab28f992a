/** Everything that survives a restart. A change of shape needs a new version and a migration. */
export interface State {
  version: number;
  accounts: Account[];
  mails: Mail[];
  portfolios: Portfolio[];
  sessions: Session[];
}

export const STATE_VERSION = 1;

export interface Account {
  id: string;
  country: string;
  created: string;
  currency: string;
  email: string;
  first_name: string;
  landing: 'DASHBOARD' | 'FEED' | 'WATCHLIST';
  language: string;
  last_name: string;
  multi_accounts: boolean;
  onboarding: 'COMPLETED' | 'CREATE_PROFILE' | 'PICK_INTERESTS' | 'PORTFOLIO_CONNECT';
  password: string;
  settings: Record<string, unknown>;
  tags: string[];
  tax_rate: number | null;
  taxes_enabled: boolean;
  username: string;
}

export interface Session {
  account: string;
  created: string;
  /** Only the hash: the file must not hand out sessions. */
  tokenHash: string;
}

export interface Portfolio {
  id: string;
  uuid: string;
  is_sample: boolean;
  name: string;
  owner: string;
  transactions: Transaction[];
  use_for_aggregation: boolean;
}

export interface Transaction {
  uuid: string;
  currency: string;
  isin: string;
  /** Decimal text, like `units`: money never passes through floating point. */
  price: string;
  time: string;
  type: 'BUYING' | 'SELLING';
  units: string;
}

export interface Mail {
  kind: string;
  link: string;
  sent: string;
  to: string;
}
