import type { getUnleashClient } from './feature-flags';

/** Binds the service that counts what people do; none is connected yet. */
export const initAnalytics = (_flags: ReturnType<typeof getUnleashClient>) => {};

/** Tells which advertisement or invitation has brought somebody here. */
export const initAppsFlyer = () => {};

export const useScreenshotTracking = () => {};
