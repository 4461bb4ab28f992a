import { createPortfolio, createTransaction } from './portfolio.ts';

interface OldPortfolio {
  id: string;
  uuid: string;
  is_sample: boolean;
  name: string;
  owner: string;
  transactions: OldTransaction[];
  use_for_aggregation: boolean;
}

interface OldTransaction {
  currency: string;
  isin: string;
  price: string;
  time: string;
  type: 'BUYING' | 'SELLING';
  units: string;
}

/** In version 1, transactions had fewer fields, and samples were stored like real portfolios. */
export function portfoliosFromVersion1(saved: Record<string, unknown>) {
  return {
    portfolios: (saved.portfolios as OldPortfolio[])
      .filter(({ is_sample }) => !is_sample)
      .map(({ id, transactions, ...kept }) =>
        createPortfolio({
          ...kept,
          id: Number(id),
          created: transactions[0]?.time ?? new Date(0).toISOString(),
          transactions: transactions.map(({ currency, isin, price, time, type, units }) =>
            createTransaction(currency, {
              isin,
              price,
              timestamp: time,
              transaction_type: type,
              units,
            }),
          ),
        }),
      ),
  };
}
