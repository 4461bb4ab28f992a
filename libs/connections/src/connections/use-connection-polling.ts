import type { ConnectionType } from '@korvane/gql';
import { QueryError, useQueryClient } from '@korvane/query';
import { useEffect, useEffectEvent, useState } from 'react';
import { GET_CONNECTION } from './documents';

type Connection = { id?: number | null; type?: ConnectionType | null };

const PAUSE = 1500;

/** Asks until the first data of a connection are there, for as long as the component is. */
export const useStartConnectionPolling = (
  { id, type }: Connection,
  onReady?: () => void,
  onError?: (error: Error) => void,
) => {
  const queryClient = useQueryClient();
  const [processing, setProcessing] = useState(Boolean(id));
  const tellReady = useEffectEvent(() => onReady?.());
  const tellError = useEffectEvent((error: Error) => onError?.(error));

  useEffect(() => {
    if (!id || !type) return;
    let timer: ReturnType<typeof setTimeout> | undefined;
    let isOver = false;
    const ask = async () => {
      try {
        const variables = { id, connection_type: type };
        const { data } = await queryClient.query(GET_CONNECTION, { variables });
        if (isOver) return;
        if (!data?.connection) throw new Error('The connection is gone');
        if (data.connection.is_ready) return tellReady();
      } catch (cause) {
        if (isOver) return;
        // A network that comes and goes says nothing about the connection.
        if (!(cause instanceof QueryError && cause.networkError)) {
          setProcessing(false);
          return tellError(new Error('Polling of created connection failed', { cause }));
        }
      }
      timer = setTimeout(ask, PAUSE);
    };
    setProcessing(true);
    ask();
    return () => {
      isOver = true;
      clearTimeout(timer);
    };
  }, [id, queryClient, type]);

  return processing;
};
