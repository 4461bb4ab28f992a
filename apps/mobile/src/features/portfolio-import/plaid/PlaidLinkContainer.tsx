/** Browsers show Plaid's pages with its own script. */
export const PlaidLinkContainer = () => null;
