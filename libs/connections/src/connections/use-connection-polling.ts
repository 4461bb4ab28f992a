/*
 * Asks for a connection, one request at a time, until it is ready, the component goes away or a
 * lasting error occurs. Two flags control this: a timer makes the next request due, and the
 * observer says whether the application may ask. The timer starts only after an answer, so slow
 * requests don't overlap.
 */
import type { ConnectionType } from '@korvane/gql';
import { observeActiveAndOnline } from '@korvane/platform';
import { isTemporaryFailure, useQueryClient } from '@korvane/query';
import { useAbortableEffect } from '@korvane/utils';
import { useEffectEvent, useState } from 'react';
import { GET_CONNECTION } from './documents';

type Connection = { id?: number | null; type?: ConnectionType | null };

const POLLING_INTERVAL_MS = 1500;

/**
 * Polls a connection until its first data are available, while the component is mounted and the
 * application is in the foreground. If `onReady` fails with a temporary error, polling continues and
 * calls it again.
 */
export const useStartConnectionPolling = (
  { id, type }: Connection,
  onReady?: () => Promise<void>,
  onError?: (error: Error) => void,
) => {
  const queryClient = useQueryClient();
  const [processing, setProcessing] = useState(Boolean(id));
  // Effect events call the newest callbacks without being dependencies, so new functions on a
  // render don't restart the polling.
  const tellReady = useEffectEvent(() => onReady?.());
  const tellError = useEffectEvent((error: Error) => onError?.(error));

  useAbortableEffect(
    (signal) => {
      if (!id || !type) return;
      let timer: ReturnType<typeof setTimeout> | undefined;
      let canAsk = false;
      let isDue = true;
      const askIfDue = () => {
        if (!canAsk || !isDue) return;
        // Cleared before asking, so a return to the foreground during a request doesn't send a
        // second one.
        isDue = false;
        ask();
      };
      const askLater = () => {
        timer = setTimeout(() => {
          isDue = true;
          askIfDue();
        }, POLLING_INTERVAL_MS);
      };
      const look = async () => {
        const variables = { id, connection_type: type };
        const { data } = await queryClient.query(GET_CONNECTION, { variables });
        if (signal.aborted) return;
        if (!data?.connection) throw new Error('The connection no longer exists.');
        // Awaited, so that a failure of `onReady` reaches the same `catch` as one of the request.
        if (data.connection.is_ready) await tellReady();
        else askLater();
      };
      const ask = () =>
        look().catch((cause: unknown) => {
          // After the cleanup no timer may start, since nothing would clear it.
          if (signal.aborted) return;
          if (isTemporaryFailure(cause)) return askLater();
          setProcessing(false);
          tellError(new Error('Polling of created connection failed', { cause }));
        });
      setProcessing(true);
      // Also triggers the first request, which is due from the beginning but waits until the
      // observer reports an active and online application.
      const stop = observeActiveAndOnline((isActiveAndOnline) => {
        canAsk = isActiveAndOnline;
        askIfDue();
      });
      return () => {
        clearTimeout(timer);
        stop();
      };
    },
    [id, queryClient, type],
  );

  return processing;
};
