/** Gives the token with which the account is connected; nothing if the person left the page. */
type Show = (linkToken: string) => Promise<string | undefined>;

let show: Show | undefined;

/** Whoever draws the page of Plaid says how; the function returned takes it back. */
export const bindPlaidLink = (next: Show) => {
  show = next;
  return () => {
    if (show === next) show = undefined;
  };
};

/** Shows the page on which people connect an account through Plaid. */
export const openPlaidLink: Show = async (linkToken) => {
  if (!show) throw new Error('Nobody draws the page of Plaid.');
  return show(linkToken);
};
