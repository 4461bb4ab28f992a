import { View } from 'react-native';

/** Devices lay out only what changes. */
export const SteadyView = View;
