import { type QueryClient, useQueryClient } from '@korvane/query';
import { useTranslation } from '@korvane/translations';
import { Toast } from '@korvane/utils';
import { useEffect, useEffectEvent } from 'react';
import { useSelector } from 'react-redux';
import { useIsOnline } from '../../hooks/use-is-online';
import { sentPostSelector } from '../../store/drafts-slice';

const load = () => import('./publishing/send-posts');

/** Where posts are written: after the next release, the server has the script no more. */
export const fetchSendingAhead = () => void load().catch(() => {});

/** Sends what was written, also what the application was closed with. */
export const useSentPosts = () => {
  const { t } = useTranslation();
  const client = useQueryClient();
  const isOnline = useIsOnline();
  const next = useSelector(sentPostSelector)?.id;
  const tellDelay = useEffectEvent(() => Toast.success({ text: t('activities:post_sent_later') }));
  useEffect(() => {
    if (next && isOnline) send(client, () => tellDelay());
  }, [client, next, isOnline]);
};

/** Its code runs when there is something to send. */
const send = async (client: QueryClient, onDelay: () => void) => {
  const { sendPosts } = await load();
  await sendPosts(client, onDelay);
};
