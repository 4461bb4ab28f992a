import { addLowPowerModeListener, isLowPowerModeEnabledAsync } from 'expo-battery';
import { AppState } from 'react-native';

let isOn = false;

const ask = () => {
  isLowPowerModeEnabledAsync().then(
    (isEnabled) => {
      isOn = isEnabled;
    },
    () => {},
  );
};

ask();
addLowPowerModeListener(({ lowPowerMode }) => {
  isOn = lowPowerMode;
});
// Android doesn't tell what has changed while the application was out of sight.
AppState.addEventListener('change', (state) => {
  if (state === 'active') ask();
});

/** Whether the device saves its battery. */
export const isInLowPowerMode = () => isOn;
