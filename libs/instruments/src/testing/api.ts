import type { Answer, Request } from '@korvane/testing';
import { setUpApi } from '@korvane/testing/client';
import { instrumentsCacheResolvers as cacheResolvers } from '../cache-resolvers';

/**
 * An API that answers with this function, and a list of its requests. If the function throws, the
 * request fails as without a network.
 */
export const setUpInstrumentsApi = (
  answer: (request: Request) => Answer | Promise<Answer>,
  options: { token?: string } = {},
) => setUpApi(answer, { cacheResolvers, ...options });
