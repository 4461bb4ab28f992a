import { useEffect, useState } from 'react';
import { watchDeviceKeyboard } from '../device-keyboard';

/** The height of the open keyboard on phones; 0 while it is closed. */
export const useKeyboardHeight = () => {
  const [height, setHeight] = useState(0);
  useEffect(() => watchDeviceKeyboard((covered = 0) => setHeight(covered)), []);
  return height;
};
