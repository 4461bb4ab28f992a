import { userIdSelector } from '@korvane/auth';
import type { UserUpdateInput } from '@korvane/gql';
import {
  changeInTurn,
  type DocumentNode,
  type MutationOptions,
  type TypedDocumentNode,
  useQueryClient,
} from '@korvane/query';

export interface UpdateCallbacks {
  onUpdateCompleted?: () => void;
  onUpdateError?: (error: unknown) => void;
}

/** Further options of the request. */
export type UpdateOptions = MutationOptions;

interface Update {
  payload: UserUpdateInput;
  /** The changed fields of the user. They are shown at once and reverted when the request fails. */
  shown: object;
  options?: UpdateOptions;
}

/**
 * Changes fields of the signed-in user, one request after another. `query` loads the same fields.
 */
export const useUserUpdate = (
  mutation: TypedDocumentNode<unknown, { payload: UserUpdateInput }>,
  query: DocumentNode,
) => {
  const client = useQueryClient();

  return async (
    { payload, shown, options }: Update,
    { onUpdateCompleted, onUpdateError }: UpdateCallbacks = {},
  ) => {
    const id = userIdSelector(client);
    const change = changeInTurn(client, {
      records: ['User'],
      mutation,
      variables: { payload },
      expected: { updateUser: { __typename: 'User', id, ...shown } },
      query,
      options,
    });
    await change.then(
      () => onUpdateCompleted?.(),
      (error) => onUpdateError?.(error),
    );
  };
};
