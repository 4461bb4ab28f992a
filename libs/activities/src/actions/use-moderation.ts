import { getRefusalText } from '@korvane/profile';
import { reportRevertedChange, useQueryClient } from '@korvane/query';
import { useTranslation } from '@korvane/translations';
import { Logger, Toast, useConfirmation } from '@korvane/utils';
import { UPDATE_ACTIVITY, UPDATE_ACTIVITY_TS } from '../documents/activities';
import { useActivityControlsContext } from '../vocabulary/controls-context';

/** Excludes a post from the trending posts after a confirmation, or includes it again. */
export const useHideActivity = () => {
  const { activity, code } = useActivityControlsContext();
  const { t } = useTranslation();
  const client = useQueryClient();
  const { untrended = false } = activity;

  const toggleHidden = () => {
    const variables = { code, payload: { untrended: !untrended } };
    const change = client.mutate(UPDATE_ACTIVITY, { variables });
    // `reportRevertedChange` has shown the error.
    reportRevertedChange(change, { text: getRefusalText }).catch(() => {});
  };
  const [dialog, ask] = useConfirmation({
    title: t('moderation:untrend_post'),
    text: t('moderation:untrend_post_description'),
    acceptButtonText: t('shared:hide'),
    accept: toggleHidden,
  });
  return [dialog, untrended ? toggleHidden : ask] as const;
};

/**
 * Marks a post as time-sensitive, so that it loses its place in the feed earlier, or removes the
 * mark.
 */
export const useToggleTimeSensitiveActivity = () => {
  const { activity, close, code } = useActivityControlsContext();
  const { t } = useTranslation();
  const client = useQueryClient();
  const { is_time_sensitive: isPenalised = false } = activity;
  const success = isPenalised ? 'moderation:disable_ts_success' : 'moderation:enable_ts_success';

  return async () => {
    close();
    try {
      const variables = { code, payload: { is_time_sensitive: !isPenalised } };
      await client.mutate(UPDATE_ACTIVITY_TS, { variables });
      Toast.success({ text: t(success) });
    } catch (error) {
      Toast.error({ text: getRefusalText(error) });
      Logger.error(error);
    }
  };
};
