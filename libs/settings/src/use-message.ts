import { useIsLoggedIn } from '@korvane/auth';
import {
  isAnswerMissing,
  type OperationVariables,
  type TypedDocumentNode,
  useMutation,
} from '@korvane/query';
import { Toast } from '@korvane/utils';
import { useRef } from 'react';

export interface MessageOptions {
  /** Whether toasts show the result. */
  notifications?: boolean;
  onSuccess?: () => void;
  onError?: () => void;
}

type Options = MessageOptions & {
  /** Called after a success, before the toast and `onSuccess`. */
  onDone?: () => void;
  /** Checks whether the server has received a message whose answer was lost. */
  checkIsReceived?: () => Promise<boolean>;
};
type Message<Payload> = { payload: Payload; successText: string; options?: object };

/** Sends a message of the signed-in user, only once even if the button is pressed several times. */
export const useMessage = <Payload>(
  mutation: TypedDocumentNode<unknown, { payload: Payload }>,
  { notifications = false, checkIsReceived, onDone, onSuccess, onError }: Options,
) => {
  const isLoggedIn = useIsLoggedIn();
  const [run, { loading }] = useMutation(
    mutation as TypedDocumentNode<unknown, OperationVariables>,
  );
  const isSending = useRef(false);
  /** Whether the answer to the last message was lost. */
  const isAnswerLost = useRef(false);
  const checkLostAnswer = async () => isAnswerLost.current && Boolean(await checkIsReceived?.());

  const send = async ({ payload, successText, options }: Message<Payload>) => {
    if (!isLoggedIn || isSending.current) return;
    isSending.current = true;
    const isReceived =
      (await checkLostAnswer()) ||
      (await run({ ...options, variables: { payload } }).then(
        () => true,
        (error) => {
          isAnswerLost.current = isAnswerMissing(error);
          return checkLostAnswer();
        },
      ));
    isSending.current = false;
    if (isReceived) {
      onDone?.();
      if (notifications) Toast.success({ text: successText });
      onSuccess?.();
    } else {
      if (notifications) Toast.error();
      onError?.();
    }
  };
  return { send, sending: loading };
};
