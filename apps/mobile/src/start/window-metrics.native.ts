import { initialWindowMetrics } from 'react-native-safe-area-context';

/** The system provides them at the start. */
export const readWindowMetrics = () => initialWindowMetrics;
