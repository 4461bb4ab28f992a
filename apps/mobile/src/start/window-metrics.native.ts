import { initialWindowMetrics } from 'react-native-safe-area-context';

/** The system tells them with the start. */
export const readWindowMetrics = () => initialWindowMetrics;
