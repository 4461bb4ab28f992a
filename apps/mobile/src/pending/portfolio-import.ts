import { ROUTE } from '../navigation/route';
import { navigate } from '../navigation/service';

const { stack, FORM } = ROUTE.TRANSACTION_CREATION;

/** Leads to a new portfolio: the first transaction entered by hand creates one. */
export const openPortfolioImport = () =>
  navigate(stack, { screen: FORM, portfolioUUID: null, params: {} });
