import { View } from 'react-native';

/** Phones need no special view: they only lay out what has changed. */
export const SteadyView = View;
