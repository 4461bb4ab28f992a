import type { OpenPlaid } from './open-plaid';

/** Plaid doesn't always report that it can't load its pages, for instance without a connection. */
const LOAD_TIMEOUT_MS = 30_000;

export const openPlaid: OpenPlaid | undefined = process.env.EXPO_PUBLIC_PLAID_SDK
  ? async ({ linkToken, signal }) => {
      const { createPlaidLinkSession } = await import('react-native-plaid-link-sdk');
      if (signal.aborted) return;
      return new Promise((resolve, reject) => {
        const session = createPlaidLinkSession({
          token: linkToken,
          onSuccess: ({ publicToken }) => resolve(publicToken),
          onExit: () => resolve(undefined),
          onEvent() {},
        });
        const leaving = new Promise<undefined>((leave) => {
          signal.addEventListener('abort', () => leave(undefined));
        });
        const limit = new Promise<never>((_, fail) => {
          const error = new Error('The pages of Plaid could not be loaded.');
          setTimeout(() => fail(error), LOAD_TIMEOUT_MS);
        });
        Promise.race([session, leaving, limit])
          .then((loaded) => (loaded ? loaded.open() : resolve(undefined)))
          .catch(reject);
      });
    }
  : undefined;
