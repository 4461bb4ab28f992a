/*
 * Requests a share code with the mutation it is given, keeps the code for rendering and also
 * returns it to the caller.
 */
import { type OperationVariables, type TypedDocumentNode, useQueryClient } from '@korvane/query';
import { useState } from 'react';

interface Answer {
  shared: { code: string } | null;
}

/** The last share code, and a function that requests a new one. */
export const useSharedCode = <Variables extends OperationVariables>(
  mutation: TypedDocumentNode<Answer, Variables>,
) => {
  const [code, setCode] = useState('');
  const queryClient = useQueryClient();

  const requestCode = async (variables?: Variables) => {
    const { data } = await queryClient.mutate<Answer, OperationVariables>(mutation, { variables });
    // Thrown before the state is set, so the previous code stays after a failure, and the caller
    // must handle the rejection.
    if (!data?.shared) throw new Error('The answer holds no code.');
    setCode(data.shared.code);
    return data.shared.code;
  };
  return [code, requestCode] as const;
};
