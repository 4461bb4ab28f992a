import { useQueryClient } from '@korvane/query';
import { useTranslation } from '@korvane/translations';
import { Toast, useConfirmation } from '@korvane/utils';
import { SUSPEND_PROFILE } from '../documents/editing';

interface Options {
  userId: number | null | undefined;
  username: string;
  onCompleted?: () => void;
}

/** Asks the moderator to confirm, then suspends the member. */
export const useSuspendConfirm = ({ onCompleted, userId, username }: Options) => {
  const client = useQueryClient();
  const { t } = useTranslation();

  const suspend = async () => {
    if (!userId) return;
    try {
      await client.mutate(SUSPEND_PROFILE, { variables: { user_id: userId } });
    } catch {
      Toast.error({ text: t('profile:suspend_fail') });
      return;
    }
    onCompleted?.();
  };

  const [confirmation, open] = useConfirmation({
    title: t('profile:suspend', { username }),
    text: t('profile:suspend_description', { username }),
    acceptButtonText: t('profile:suspend_submit'),
    accept: suspend,
  });
  return [confirmation, open] as const;
};
