import { useEffect, useState } from 'react';
import { watchDeviceKeyboard } from '../device-keyboard';

/** How much of a device's screen the keyboard takes. */
export const useKeyboardHeight = () => {
  const [height, setHeight] = useState(0);
  useEffect(() => watchDeviceKeyboard((covered = 0) => setHeight(covered)), []);
  return height;
};
