import type { OpenPlaid } from './open-plaid';

export const openPlaid: OpenPlaid | undefined = process.env.EXPO_PUBLIC_PLAID_SDK
  ? async ({ linkToken }) => {
      const { createPlaidLinkSession } = await import('react-native-plaid-link-sdk');
      return new Promise((resolve, reject) => {
        createPlaidLinkSession({
          token: linkToken,
          onSuccess: ({ publicToken }) => resolve(publicToken),
          onExit: () => resolve(undefined),
          onEvent() {},
        })
          .then((session) => session.open())
          .catch(reject);
      });
    }
  : undefined;
