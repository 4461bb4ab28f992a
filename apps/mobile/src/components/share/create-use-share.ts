import { useQueryClient } from '@korvane/query';
import {
  buildEntityLink,
  buildShortLink,
  type LinkQuery,
  MESSAGE_T_KEY,
  mergeAnalytics,
  openShare,
  type ShareAnalytics,
  type ShareEntity,
} from '@korvane/sharing';
import { type Translate, useTranslation } from '@korvane/translations';
import { createIsWanted } from '../../navigation/create-is-wanted';
import { WEB_APP_URL } from '../../utils/config';

type ShareParams = {
  /** Code that identifies the entity in the web application, or a function that requests one. */
  entityCode: string | (() => Promise<string>);
  extraQuery?: LinkQuery;
  extraAnalyticsPayload?: ShareAnalytics['payload'];
};

type Options<Subject> = {
  entity: ShareEntity;
  /** Describes the target of the link. */
  getSubject: (t: Translate, subject: Subject) => string;
};

/**
 * Creates the hook that shares entities of one type. The returned function resolves just before the
 * share sheet opens.
 */
export const createUseShare =
  <Subject extends object>({ entity, getSubject }: Options<Subject>) =>
  ({ analytics }: { analytics?: ShareAnalytics } = {}) => {
    const queryClient = useQueryClient();
    const { t, i18n } = useTranslation();

    return async (params: ShareParams & Subject) => {
      const { entityCode, extraQuery, extraAnalyticsPayload } = params;
      const isWanted = createIsWanted();
      const link = buildEntityLink({
        webAppOrigin: WEB_APP_URL,
        entity,
        code: typeof entityCode === 'string' ? entityCode : await entityCode(),
        language: i18n.language,
        extraQuery,
      });
      const url = await buildShortLink(link, queryClient);
      if (!isWanted()) return;
      openShare({
        url,
        message: t(MESSAGE_T_KEY[entity]),
        subject: getSubject(t, params),
        analytics: mergeAnalytics(analytics, extraAnalyticsPayload),
      });
    };
  };
