import { createStaticSelector, useCacheSelector } from '@korvane/query';
import { GET_USER_EMAIL } from './documents/account';
import { GET_USER } from './documents/sign-in';
import { graphql } from './generated';

const USER_ID = graphql(`
  query {
    me {
      id
    }
  }
`);

const BASE_USER = graphql(`
  query {
    me {
      id
      created
      language
      email
      country {
        code
      }
    }
  }
`);

const getId = (data: { me?: { id?: number } | null } | null) => data?.me?.id ?? -1;

/** The cached user. These selectors send no requests. */
export const readUserQuery = createStaticSelector(GET_USER, (data) => data, {
  returnPartialData: false,
});
export const userIdSelector = createStaticSelector(USER_ID, getId, { returnPartialData: false });
export const baseUserSelector = createStaticSelector(BASE_USER, (data) => data?.me ?? null);

/** -1 for guests, which only suits what the API expects so. The store's `useUserId` is undefined then. */
export const useUserId = () => getId(useCacheSelector(USER_ID));
export const useBaseUser = () => useCacheSelector(BASE_USER)?.me ?? null;
export const useUserEmailSelector = () => useCacheSelector(GET_USER_EMAIL)?.me?.email ?? '';
