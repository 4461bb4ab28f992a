import { QueryError, useQueryClient } from '@korvane/query';
import { useTranslation } from '@korvane/translations';
import { Analytics, EVENTS, Logger, Toast, ToastType, useConfirmation } from '@korvane/utils';
import { REPORT_CONTENT } from '../documents/reports';
import { CommunityEntity } from '../vocabulary';
import type { ContentKey } from './content-cache';
import { getRefusalText } from './refusal-text';

/** The name used in translation keys, and the analytics event. */
const KINDS = {
  [CommunityEntity.ACTIVITY]: { name: 'post', event: EVENTS.ACTIVITY_REPORTED },
  [CommunityEntity.COMMENT]: { name: 'comment', event: EVENTS.COMMENT_REPORTED },
  [CommunityEntity.PROFILE]: { name: 'user', event: EVENTS.PROFILE_REPORTED },
} as const;

interface Options {
  /** Without it, `onCompleted` sends the report. */
  contentId?: ContentKey;
  contentType: CommunityEntity;
  reported: boolean | null | undefined;
  onCompleted?: () => unknown;
}

/** Asks for confirmation, reports the content and shows the result. */
export const useReportSystem = ({ contentId, contentType, onCompleted, reported }: Options) => {
  const client = useQueryClient();
  const { t } = useTranslation();
  const { event, name } = KINDS[contentType];
  const title = t(`reports:report_${name}`);

  const report = async () => {
    if (contentId) {
      const payload = { content_type: contentType, content_id: String(contentId) };
      const result = { __typename: 'Report', content_type: contentType };
      await client.mutate(REPORT_CONTENT, {
        variables: { payload },
        optimisticResponse: { result },
      });
    }
    await onCompleted?.();
    Toast.byType(ToastType.REPORT, { title, text: t(`reports:${name}_toast_text`) });
    Analytics.log(event);
  };

  const [confirmation, open] = useConfirmation({
    title,
    text: t(`reports:${name}_confirm_description`),
    acceptButtonText: t('reports:report'),
    buttonText: t('shared:cancel'),
    accept: () => report().catch(fail),
  });
  const openOnce = () => {
    if (!reported) open();
  };
  return [confirmation, openOnce] as const;
};

const fail = (error: unknown) => {
  // An answer with an error isn't a fault of the application.
  if (!(error instanceof QueryError)) Logger.error(error);
  Toast.error({ text: getRefusalText(error) });
};
