import { DEVICE_UNIQUE_ID } from '@korvane/platform';
import { getUserTimezone } from '@korvane/utils';

/** The headers of each request that signs in or registers. */
export const getDeviceHeaders = () => ({
  'DEVICE-ID': DEVICE_UNIQUE_ID,
  timezone: getUserTimezone(),
});
