/** Resolves with the token of the connected account, or undefined if the user has left the page. */
type Show = (linkToken: string) => Promise<string | undefined>;

let show: Show | undefined;

/** Sets the function that shows the page of Plaid. Returns a function that removes it. */
export const bindPlaidLink = (next: Show) => {
  show = next;
  return () => {
    if (show === next) show = undefined;
  };
};

/** Opens the page on which users connect an account through Plaid. */
export const openPlaidLink: Show = async (linkToken) => {
  if (!show) throw new Error('PlaidLinkContainer is not mounted.');
  return show(linkToken);
};
