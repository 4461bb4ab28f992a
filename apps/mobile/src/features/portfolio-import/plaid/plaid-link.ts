import { FeatureType } from '@korvane/gql';
import { openPlaid } from '@korvane/platform';
import { closeOnBack } from '../../../utils/close-on-back';
import { IS_API_LOCAL, PLAID_SCRIPT_URL } from '../../../utils/config';

/** Resolves with the token of the connected account, or undefined if the user has left the page. */
type Show = (linkToken: string) => Promise<string | undefined>;

let showSandboxPage: Show | undefined;

/** Sets the function that shows the sandbox's page. Returns a function that removes it. */
export const bindSandboxPage = (next: Show) => {
  showSandboxPage = next;
  return () => {
    if (showSandboxPage === next) showSandboxPage = undefined;
  };
};

/** False on phones without Plaid's package. */
export const HAS_PLAID = Boolean(openPlaid) || IS_API_LOCAL;

/** Whether this device supports an import option. */
export const isAvailable = ({ type }: { type: FeatureType }) =>
  HAS_PLAID || type !== FeatureType.PLAID;

/** Opens the pages on which users connect an account through Plaid. */
export const openPlaidLink: Show = async (linkToken) => {
  const open = openPlaid;
  if (open) return closeOnBack((signal) => open({ linkToken, script: PLAID_SCRIPT_URL, signal }));
  if (!IS_API_LOCAL || !showSandboxPage) throw new Error('Plaid is not set up.');
  return showSandboxPage(linkToken);
};
