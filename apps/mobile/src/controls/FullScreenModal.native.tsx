import { IS_IOS } from '@korvane/platform';
import { useEffect, useState } from 'react';
import { Modal } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import type { FullScreenModalProps } from './full-screen-modal';
import { useLayer } from './use-layer';

/** Longer than iOS needs to open or close a modal. */
const RETRY_DELAY_MS = 1000;

/** A modal that covers all screens. */
export const FullScreenModal = ({
  onBack,
  animationType = 'fade',
  children,
}: FullScreenModalProps) => {
  const [isShown, setShown] = useState(false);
  const [attempt, setAttempt] = useState(1);
  useLayer(onBack);
  // iOS drops a modal without an error while another one is closing, such as the camera's. So it is
  // mounted again until it shows.
  useEffect(() => {
    if (!IS_IOS || isShown) return;
    const timer = setTimeout(() => setAttempt(attempt + 1), RETRY_DELAY_MS);
    return () => clearTimeout(timer);
  }, [attempt, isShown]);
  return (
    <Modal
      animationType={animationType}
      key={attempt}
      navigationBarTranslucent
      onRequestClose={onBack}
      onShow={() => setShown(true)}
      statusBarTranslucent
      transparent
    >
      <GestureHandlerRootView style={{ flex: 1 }}>{children}</GestureHandlerRootView>
    </Modal>
  );
};
