import { Modal } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import type { FullScreenLayerProps } from './full-screen-layer';

/** Lies over all screens. */
export const FullScreenLayer = ({
  onBack,
  animationType = 'fade',
  children,
}: FullScreenLayerProps) => (
  <Modal
    animationType={animationType}
    navigationBarTranslucent
    onRequestClose={onBack}
    statusBarTranslucent
    transparent
  >
    <GestureHandlerRootView style={{ flex: 1 }}>{children}</GestureHandlerRootView>
  </Modal>
);
