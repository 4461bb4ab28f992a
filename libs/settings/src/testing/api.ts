import * as testing from '@korvane/testing/client';
import { settingsCacheResolvers as cacheResolvers } from '../cache-resolvers';

export type SettingsRequest = { variables: { payload: Record<string, unknown> } };

/** An API that answers with this function. The user is signed in, except with an empty token. */
export const setUpSettingsApi = (
  answer: (request: SettingsRequest) => object | Promise<object>,
  token?: string,
) => testing.setUpApi(answer, { cacheResolvers, token });
