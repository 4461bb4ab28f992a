import dayjs, { type ConfigType, type Dayjs } from 'dayjs';
import localizedFormat from 'dayjs/plugin/localizedFormat';
import relativeTime from 'dayjs/plugin/relativeTime';
import utc from 'dayjs/plugin/utc';
import weekday from 'dayjs/plugin/weekday';

for (const plugin of [localizedFormat, relativeTime, utc, weekday]) dayjs.extend(plugin);

/**
 * dayjs with its plugins. Import it from here, because the package itself may not have them yet.
 */
export { type ConfigType, type Dayjs, dayjs };
