import { lookUp, type QueryClient } from '@korvane/query';
import { GET_PROFILE_DETAILS } from '../documents/profiles';
import { readMyBaseProfileFromCache } from '../own/own-profile';

/** Loads another profile and the own one, because a follow or a block changes the numbers of both. */
export const loadBothProfiles = (client: QueryClient, username: string | undefined) => {
  const own = readMyBaseProfileFromCache(client.getCache())?.username;
  const load = (name: string) =>
    client.query(GET_PROFILE_DETAILS, { ...lookUp(), variables: { username: name } });
  return Promise.allSettled([username, own].flatMap((name) => name || []).map(load));
};
