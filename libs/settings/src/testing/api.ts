import * as testing from '@korvane/testing/client';
import { settingsCacheResolvers as cacheResolvers } from '../cache-resolvers';

export type Request = { variables: { payload: Record<string, unknown> } };

/** An API that answers with this function, for somebody who is signed in unless there is no token. */
export const setUpApi = (answer: (request: Request) => object | Promise<object>, token?: string) =>
  testing.setUpApi(answer, { cacheResolvers, token });
