import { GET_TOKEN, GET_USER } from '@korvane/auth';
import { type CacheResolvers, getAuthorizationHeaderValue } from '@korvane/query';
import { setUpClient } from './client';
import { control, startSandbox } from './sandbox';

/** Puts the real sandbox behind the tests, as new for each. */
export const connectSandbox = () => {
  let stop = () => false;
  beforeAll(async () => {
    stop = await startSandbox();
  });
  beforeEach(() => control('reset'));
  afterAll(() => stop());
};

/** The client of somebody who has signed in there, with these rules of the cache. */
export const signIn = async (cacheResolvers: CacheResolvers, email = 'demo@example.com') => {
  let token = '';
  const api = setUpClient({
    cacheResolvers,
    headers: (): Record<string, string> =>
      token ? { Authorization: getAuthorizationHeaderValue(token) } : {},
  });
  const { queryClient } = api;
  const payload = { email, password: 'Invest2026!' };
  const { data } = await queryClient.query(GET_TOKEN, { variables: { payload } });
  token = data?.getToken?.token ?? '';
  await queryClient.query(GET_USER, { fetchPolicy: 'network-only' });
  return api;
};
