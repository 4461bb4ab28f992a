import { GET_USER_LANDING, UPDATE_USER } from '@korvane/auth';
import type { UserLanding } from '@korvane/gql';
import { createStaticSelector, type QueryClientCache } from '@korvane/query';
import { useUserUpdate } from './use-user-update';

/** The tab with which the application opens, as the server last confirmed it. */
export const userLandingSelector = createStaticSelector(
  GET_USER_LANDING,
  (data) => data?.me?.landing ?? undefined,
);

export const useLanding = () => {
  const send = useUserUpdate(UPDATE_USER, GET_USER_LANDING);
  return {
    /** Ends with the answer, whatever that is; the selector knows. */
    update: (landing: UserLanding) =>
      send({
        payload: { landing },
        shown: {},
        options: {
          // The answer doesn't repeat it.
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
