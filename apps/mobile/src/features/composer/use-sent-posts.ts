import { type QueryClient, useQueryClient } from '@korvane/query';
import { useTranslation } from '@korvane/translations';
import { Toast } from '@korvane/utils';
import { useEffect, useEffectEvent } from 'react';
import { useSelector } from 'react-redux';
import { useIsOnline } from '../../hooks/use-is-online';
import { sentPostSelector } from '../../store/drafts-slice';

const load = () => import('./publishing/send-posts');

/**
 * Loads the code when the composer opens, because after a new release the server no longer has it.
 */
export const fetchSendingAhead = () => void load().catch(() => {});

/** Publishes the sent posts, including those that were waiting when the application was closed. */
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

/** Loads its code only when there is a post to send. */
const send = async (client: QueryClient, onDelay: () => void) => {
  const { sendPosts } = await load();
  await sendPosts(client, onDelay);
};
