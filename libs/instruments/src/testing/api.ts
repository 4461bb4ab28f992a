import type { Answer, Request } from '@korvane/testing';
import * as testing from '@korvane/testing/client';
import { instrumentsCacheResolvers as cacheResolvers } from '../cache-resolvers';

/** An API that answers with this function, and what its requests were. Throwing cuts the line. */
export const setUpApi = (
  answer: (request: Request) => Answer | Promise<Answer>,
  options: { token?: string } = {},
) => testing.setUpApi(answer, { cacheResolvers, ...options });
