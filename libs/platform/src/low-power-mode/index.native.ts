import { requireOptionalNativeModule } from 'expo';

interface Battery {
  isLowPowerModeEnabledAsync(): Promise<boolean>;
  addListener(
    event: 'Expo.powerModeDidChange',
    listener: (state: { lowPowerMode: boolean }) => void,
  ): void;
}

let isOn = false;

// A build without the package `expo-battery` can't know.
const battery = requireOptionalNativeModule<Battery>('ExpoBattery');
battery?.addListener('Expo.powerModeDidChange', ({ lowPowerMode }) => {
  isOn = lowPowerMode;
});
battery?.isLowPowerModeEnabledAsync().then(
  (isEnabled) => {
    isOn = isEnabled;
  },
  () => {},
);

/** Whether the device saves its battery. */
export const isInLowPowerMode = () => isOn;
