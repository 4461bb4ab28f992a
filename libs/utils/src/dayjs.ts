import dayjs, { type ConfigType, type Dayjs } from 'dayjs';
import localizedFormat from 'dayjs/plugin/localizedFormat';
import relativeTime from 'dayjs/plugin/relativeTime';
import utc from 'dayjs/plugin/utc';
import weekday from 'dayjs/plugin/weekday';

for (const plugin of [localizedFormat, relativeTime, utc, weekday]) dayjs.extend(plugin);

/** The date library with its plugins. Taken from its own package it may lack them. */
export { type ConfigType, type Dayjs, dayjs };
