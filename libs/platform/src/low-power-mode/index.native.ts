import { addLowPowerModeListener, isLowPowerModeEnabledAsync } from 'expo-battery';

let isOn = false;

addLowPowerModeListener(({ lowPowerMode }) => {
  isOn = lowPowerMode;
});
isLowPowerModeEnabledAsync().then(
  (isEnabled) => {
    isOn = isEnabled;
  },
  () => {},
);

/** Whether the device saves its battery. */
export const isInLowPowerMode = () => isOn;
