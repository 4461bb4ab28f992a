import type { TextInputInstance } from 'react-native';

/** On a device the form knows how high it stands on the keyboard. */
export const measureFieldOffset = (_field: TextInputInstance | null) => 0;
