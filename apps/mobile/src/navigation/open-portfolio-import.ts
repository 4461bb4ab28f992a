import { openTransactionForm } from './open-transaction-form';

/** Leads to a new portfolio: the first transaction entered by hand creates one. */
export const openPortfolioImport = () => openTransactionForm(null);
