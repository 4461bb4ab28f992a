import { setUpApi } from '@korvane/testing/client';
import { initI18n } from '@korvane/translations';
import { userCacheResolvers } from '../user-cache-resolvers';

// Shows keys in place of translated texts.
initI18n({ lng: 'cimode', resources: {} });

/**
 * An API that gives these answers in turn. An error stands for a lost answer, also after the last
 * one.
 */
export const createApi = (...answers: object[]) =>
  setUpApi<{ variables: { payload: object } }>(
    () => {
      const answer = answers.shift() ?? new Error('no network');
      if (answer instanceof Error) throw answer;
      return answer;
    },
    { cacheResolvers: userCacheResolvers },
  );
