/** Browsers don't know whether the device is in its battery saving mode. */
export const isInLowPowerMode = () => false;
