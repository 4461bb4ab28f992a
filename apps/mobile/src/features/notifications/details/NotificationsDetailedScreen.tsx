/*
 * Shows a title and a list for the notification in the route parameters. The type selects both,
 * and all parameters are passed on to the list as props. PendingFollowers sets the `count`
 * parameter again once its rows are loaded, which updates the title here.
 */
import { NotificationType } from '@korvane/notifications';
import { useTranslation } from '@korvane/translations';
import type { ComponentType } from 'react';
import { Page } from '../../../controls/Page';
import { HeaderTitle } from '../../../navigation/headers';
import { makeScreen } from '../../../navigation/make-screen';
import { getKindName } from '../texts/kind-name';
import type { DetailsParams } from './details-params';
import { InstrumentDetailed } from './InstrumentDetailed';
import { NotificationSenders } from './NotificationSenders';
import { PendingFollowers } from './PendingFollowers';
import { ReactionsDetailed } from './ReactionsDetailed';
import { SystemNotifications } from './SystemNotifications';

/** The lists for some kinds of notifications. Other kinds list the members who caused them. */
const LISTS: Partial<Record<NotificationType, ComponentType<DetailsParams>>> = {
  PENDING_REQUEST: PendingFollowers,
  AUTOMATIC_TRANSACTION_CREATED: SystemNotifications,
  REACTED_ON_ACTIVITY: ReactionsDetailed,
  REACTED_ON_COMMENT: ReactionsDetailed,
  ACTIVITY_WITH_SUBSCRIBED_INSTRUMENT_CREATED: InstrumentDetailed,
};

/** The events of a combined notification, one by one. */
export const NotificationsDetailedScreen = makeScreen(
  function NotificationsDetailed(notice: DetailsParams) {
    const { t } = useTranslation();
    const { count, type } = notice;
    // An accepted follower has the same title as others.
    const titled = type === NotificationType.FOLLOWER_REQUEST ? 'FOLLOWER_ANSWER' : type;
    // Looked up by the real type, not by `titled`, which is only for the text. PROFILE_VISITOR,
    // for example, has no entry and gets NotificationSenders.
    const List = LISTS[type] ?? NotificationSenders;
    // A type without a title of its own, such as one that only a newer API knows, falls back to
    // the general title.
    return (
      <Page hasNavigation>
        <HeaderTitle
          title={t(`notifications:new_${getKindName(titled)}_many`, {
            count: count ?? 0,
            defaultValue: t('notifications:title'),
          })}
        />
        <List {...notice} />
      </Page>
    );
  },
  { safeAreaProps: { skip: true } },
);
