import { ROUTE } from './route';
import type { ParamsOf } from './route-params';
import { navigate } from './service';

const { stack, FORM } = ROUTE.TRANSACTION_CREATION;

/**
 * Opens the form for a new transaction or the given one. Null as the portfolio creates a new one.
 */
export const openTransactionForm = (
  portfolioUUID: string | null,
  params: ParamsOf<typeof FORM> = {},
) => navigate(stack, { screen: FORM, portfolioUUID, params });
