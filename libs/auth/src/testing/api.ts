import { setUpApi } from '@korvane/testing/client';
import { initI18n } from '@korvane/translations';
import { userCacheResolvers } from '../user-cache-resolvers';

// Texts are told by their keys.
initI18n({ lng: 'cimode', resources: {} });

/** An API that gives these answers in turn, and then none. */
export const createApi = (...answers: object[]) =>
  setUpApi<{ variables: { payload: object } }>(
    () => {
      const answer = answers.shift();
      if (!answer) throw new Error('no network');
      return answer;
    },
    { cacheResolvers: userCacheResolvers },
  );
