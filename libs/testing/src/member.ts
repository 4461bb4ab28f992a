import { GET_TOKEN, GET_USER } from '@korvane/auth';
import { type CacheResolvers, getAuthorizationHeaderValue } from '@korvane/query';
import { setUpClient } from './client';
import { control, startSandbox } from './sandbox';

/** Sends the requests of all tests in a file to a real sandbox, which is reset before each test. */
export const connectSandbox = () => {
  let stop = () => false;
  beforeAll(async () => {
    stop = await startSandbox();
  });
  beforeEach(() => control('reset'));
  afterAll(() => stop());
};

/** Signs a member in at the sandbox, and returns the client with the given cache rules. */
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
