import { userIdSelector } from '@korvane/auth';
import type { QueryClient } from '@korvane/query';
import { services } from '../../store/services';
import { graphql } from './generated';

/**
 * Without the user's own `settings`: a change of one of them sends all, and the stored ones may be
 * older than those of another device.
 */
const STORED_USER = graphql(`
  query {
    me {
      id
      country {
        code
        name
      }
      created
      currency
      email
      language
      tax_rate
      taxes_enabled
    }
  }
`);

/**
 * Copies the user of the last session from the store to the cache, where many components look for
 * the currency, the taxes and their own posts. Used until the API answers, which can take long.
 */
export const showStoredUser = (queryClient: QueryClient) => {
  const { auth, settings } = services.store.getState();
  if (!auth.user || userIdSelector(queryClient) === auth.user.id) return;
  const { id, country, created, email, tax_rate, taxes_enabled } = auth.user;
  queryClient.getCache().writeQuery({
    query: STORED_USER,
    data: {
      me: {
        __typename: 'User',
        id,
        country,
        created,
        currency: settings.currency,
        email,
        language: settings.locale,
        tax_rate,
        taxes_enabled,
      },
    },
  } as never);
};
