import { GET_USER_LANDING, UPDATE_USER } from '@korvane/auth';
import type { UserLanding } from '@korvane/gql';
import { createStaticSelector, type QueryClientCache } from '@korvane/query';
import { useUserUpdate } from './use-user-update';

/** The first tab that the application shows, as the server has confirmed it. */
export const userLandingSelector = createStaticSelector(
  GET_USER_LANDING,
  (data) => data?.me?.landing ?? undefined,
);

export const useLanding = () => {
  const send = useUserUpdate(UPDATE_USER, GET_USER_LANDING);
  return {
    /** Resolves when the server has answered, also after a refusal. */
    update: (landing: UserLanding) =>
      send({
        payload: { landing },
        shown: {},
        options: {
          // The answer doesn't contain the new value.
          update(cache, { data }) {
            const id = (data as { updateUser?: { id?: string } } | null)?.updateUser?.id;
            (cache as QueryClientCache).safeModify({
              __typename: 'User',
              keyFields: { id },
              fields: { landing: () => landing },
            });
          },
        },
      }),
  };
};
