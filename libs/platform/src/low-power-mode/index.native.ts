import { addLowPowerModeListener, isLowPowerModeEnabledAsync } from 'expo-battery';
import { AppState } from 'react-native';

let isOn = false;

const update = () => {
  isLowPowerModeEnabledAsync().then(
    (isEnabled) => {
      isOn = isEnabled;
    },
    () => {},
  );
};

update();
addLowPowerModeListener(({ lowPowerMode }) => {
  isOn = lowPowerMode;
});
// Android sends no event for a change while the application was in the background.
AppState.addEventListener('change', (state) => {
  if (state === 'active') update();
});

/** Whether the device is in its battery saving mode. */
export const isInLowPowerMode = () => isOn;
