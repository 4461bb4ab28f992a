import { gql, type QueryClient } from '@korvane/query';

const ME = gql('{ me { multi_accounts } }');

type Me = { me?: { multi_accounts?: boolean | null } | null };

/** Reads from the cache whether the user can connect several accounts of one bank. */
export const multiAccountsEnabled = (client: QueryClient) =>
  Boolean(
    client.readQuery<Me, Record<string, never>>({ query: ME, returnPartialData: true })?.me
      ?.multi_accounts,
  );
