import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface CodeScannerProps {
  /** The text of a QR code; the same one isn't told again while it stays in sight. */
  onRead: (code: { data: string }) => void;
  /** Stands in place of the picture while the camera may not be used, or there is none. */
  refused: ReactNode;
  style?: StyleProp<ViewStyle>;
  /** Lies over the picture. */
  children?: ReactNode;
}
