/*
 * Lists the posts behind a notification about owned instruments. useCurrentItems gets the loaded
 * posts and the notification, and its result is mapped to rows with the post's code as key.
 */
import {
  mapInstrumentsFromResults,
  useCurrentItems,
  useInstrumentActivitiesFromNotification,
} from '@korvane/notifications';
import { DetailedList } from './DetailedList';
import type { DetailsParams } from './details-params';

/** Posts about instruments that the member owns. */
export const InstrumentDetailed = (notice: DetailsParams) => {
  const { context = null, id = 0, type } = notice;
  const pages = useInstrumentActivitiesFromNotification({ notificationId: id });
  const { events: activities, items: groupedItems } = useCurrentItems({
    notification: notice,
    events: pages.data,
    // An item belongs to the post whose `code` equals its `activity`.
    isAbout: (item, { code }) => item.activity === code,
  });
  const rows = mapInstrumentsFromResults({ activities, context, groupedItems, type });
  return (
    <DetailedList
      data={rows.map((row) => ({ ...row, key: row.activity.code }))}
      isDetailed
      pages={pages}
    />
  );
};
