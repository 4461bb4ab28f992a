import { type QueryClient, useQueryClient } from '@korvane/query';
import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { useIsOnline } from '../../hooks/use-is-online';
import { sentPostSelector } from '../../store/drafts-slice';

/** Sends what was written, also what the application was closed with. */
export const useSentPosts = () => {
  const client = useQueryClient();
  const isOnline = useIsOnline();
  const next = useSelector(sentPostSelector)?.id;
  useEffect(() => {
    if (next && isOnline) send(client);
  }, [client, next, isOnline]);
};

/** Its code runs when there is something to send. */
const send = async (client: QueryClient) => {
  const { sendPosts } = await import('./publishing/send-posts');
  await sendPosts(client);
};
