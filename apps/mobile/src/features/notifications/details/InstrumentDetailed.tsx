import {
  mapInstrumentsFromResults,
  useInstrumentActivitiesFromNotification,
} from '@korvane/notifications';
import { DetailedList } from './DetailedList';
import type { DetailsParams } from './details-params';

/** Posts about instruments that the member owns. */
export const InstrumentDetailed = ({ context = null, data, id = 0, type }: DetailsParams) => {
  const pages = useInstrumentActivitiesFromNotification({ notificationId: id });
  const groupedItems = data?.items ?? [];
  const rows = mapInstrumentsFromResults({ activities: pages.data, context, groupedItems, type });
  return (
    <DetailedList
      data={rows.map((row) => ({ ...row, key: row.activity.code }))}
      isDetailed
      pages={pages}
    />
  );
};
