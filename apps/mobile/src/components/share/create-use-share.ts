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
import { navigationRef } from '../../navigation/service';
import { WEB_APP_URL } from '../../utils/config';

type ShareParams = {
  /** By which the web application finds the thing, or what asks for a new one. */
  entityCode: string | (() => Promise<string>);
  extraQuery?: LinkQuery;
  extraAnalyticsPayload?: ShareAnalytics['payload'];
};

type Options<Subject> = {
  entity: ShareEntity;
  /** What the link leads to, in words. */
  getSubject: (t: Translate, subject: Subject) => string;
};

let presses = 0;

/**
 * For what comes of a press. Only the last one counts, which may hide what an earlier one would have
 * shown, and only for whoever is still on the same screen.
 */
const createIsWanted = () => {
  const screen = getScreen();
  presses += 1;
  const press = presses;
  return () => press === presses && screen === getScreen();
};

const getScreen = () => navigationRef.current?.getCurrentRoute()?.key;

/**
 * Makes the hook that shares things of one kind. The function it gives is done when the sheet is
 * about to open.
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
