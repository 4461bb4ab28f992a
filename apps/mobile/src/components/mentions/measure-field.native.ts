import type { TextInputInstance } from 'react-native';

/** On phones, the form knows its distance from the keyboard. */
export const measureFieldOffset = (_field: TextInputInstance | null) => 0;
