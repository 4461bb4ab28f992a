import { DEVICE_UNIQUE_ID } from '@korvane/platform';
import { getUserTimezone } from '@korvane/utils';

/** What every request that signs somebody in or up says about the device. */
export const getDeviceHeaders = () => ({
  'DEVICE-ID': DEVICE_UNIQUE_ID,
  timezone: getUserTimezone(),
});
