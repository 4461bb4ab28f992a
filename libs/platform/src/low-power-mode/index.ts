/** Browsers don't tell whether the device saves its battery. */
export const isInLowPowerMode = () => false;
