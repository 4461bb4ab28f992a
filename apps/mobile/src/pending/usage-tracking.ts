import type { FlagClient } from '@korvane/utils';

/** Binds the service that counts what people do; none is connected yet. */
export const initAnalytics = (_flags: FlagClient) => {};

/** Tells which advertisement or invitation has brought somebody here. */
export const initAppsFlyer = () => {};

export const useScreenshotTracking = () => {};
