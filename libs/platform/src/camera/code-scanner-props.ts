import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface CodeScannerProps {
  /** Called with the text of a QR code, once for the same code. */
  onRead: (code: { data: string }) => void;
  /** Shown when the user doesn't allow the camera, or there is none. */
  refused: ReactNode;
  style?: StyleProp<ViewStyle>;
  /** Shown over the picture. */
  children?: ReactNode;
}
