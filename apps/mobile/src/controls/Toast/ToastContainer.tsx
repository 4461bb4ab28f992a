import { RStyleSheet } from '@korvane/ui-kit';
import { Logger, runAfterInteractions, type ToastConfig } from '@korvane/utils';
import { type ComponentType, useEffect, useState } from 'react';
import { View } from 'react-native';
import { ZINDEX_TOAST_CONTAINER } from '../z-index';
import { eventManager, type ShownToast, type TypedToast } from './event-manager';
import { loadSlidingToast } from './load-sliding-toast';
import { DEFAULT_TOAST_CONFIG } from './placement';
import type { SlidingToastProps } from './SlidingToast';

type Props = {
  config?: Partial<ToastConfig>;
  /** Loads the code of toasts ahead. False while the user still waits for a screen. */
  isCalm?: boolean;
};

let count = 0;

/** Shows one toast at a time, above everything else. A new toast replaces the one before. */
export const ToastContainer = ({ config, isCalm = true }: Props) => {
  const [SlidingToast, load] = useSlidingToast(isCalm);
  const [current, setCurrent] = useState<{ id: number; toast: ShownToast }>();

  useEffect(() => {
    const handleShow = (options: TypedToast) => {
      load();
      count += 1;
      setCurrent({ id: count, toast: completeToast(options, config) });
    };
    eventManager.on('show', handleShow);
    return () => eventManager.off('show', handleShow);
  }, [config, load]);

  const handleClosed = () => {
    setCurrent((shown) => (shown === current ? undefined : shown));
    current?.toast.onClose?.();
  };

  return (
    // Always mounted, because screen readers only announce changes of an existing live region.
    <View aria-live="polite" style={styles.layer}>
      {SlidingToast && current && (
        <SlidingToast key={current.id} onClosed={handleClosed} toast={current.toast} />
      )}
    </View>
  );
};

const completeToast = (options: TypedToast, config?: Partial<ToastConfig>): ShownToast => ({
  type: 'success',
  ...options,
  duration: options.duration ?? 5000,
  config: { ...DEFAULT_TOAST_CONFIG, ...config, ...options.config },
});

/**
 * Loads the code of toasts after the first screen, so that it is there when the network is lost.
 */
const useSlidingToast = (isCalm: boolean) => {
  const [SlidingToast, setSlidingToast] = useState<ComponentType<SlidingToastProps>>();
  const [load] = useState(() => () => {
    loadSlidingToast().then((module) => setSlidingToast(() => module.SlidingToast), Logger.error);
  });
  useEffect(() => (isCalm ? runAfterInteractions(load) : undefined), [isCalm, load]);
  return [SlidingToast, load] as const;
};

const styles = RStyleSheet.create({
  layer: {
    ...RStyleSheet.absoluteFill,
    pointerEvents: 'box-none',
    zIndex: ZINDEX_TOAST_CONTAINER,
  },
});
