import { useUserId } from '@korvane/auth';
import type { UserUpdateInput } from '@korvane/gql';
import { type OperationVariables, type TypedDocumentNode, useMutation } from '@korvane/query';
import { useRef } from 'react';

export interface UpdateCallbacks {
  onUpdateCompleted?: () => void;
  onUpdateError?: (error: unknown) => void;
}

/** Further options of the request. */
export type UpdateOptions = Omit<useMutation.MutationFunctionOptions, 'optimisticResponse'>;

interface Update {
  payload: UserUpdateInput;
  /** What the person looks like at once; it goes again when the request fails. */
  shown: object;
  options: UpdateOptions;
}

/** Changes the signed-in person, one request at a time; its outcome is told to the callbacks. */
export const useUserUpdate = <Data, Variables extends OperationVariables>(
  mutation: TypedDocumentNode<Data, Variables>,
) => {
  const id = useUserId();
  const [send] = useMutation(mutation as TypedDocumentNode<unknown, OperationVariables>);
  const isRunning = useRef(false);

  const update = async (
    { payload, shown, options }: Update,
    { onUpdateCompleted, onUpdateError }: UpdateCallbacks,
  ) => {
    isRunning.current = true;
    try {
      await send({
        ...options,
        variables: { payload },
        optimisticResponse: { updateUser: { __typename: 'User', id, ...shown } },
      });
      onUpdateCompleted?.();
    } catch (error) {
      onUpdateError?.(error);
    } finally {
      isRunning.current = false;
    }
  };
  return { isRunning: () => isRunning.current, update };
};
