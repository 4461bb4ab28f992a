import { type CSSProperties, type KeyboardEvent, useContext, useLayoutEffect, useRef } from 'react';
import { createPortal } from 'react-dom';
import { listenToKeys } from './BottomSheet/layer-keys';
import { openLayer } from './BottomSheet/modal-layers';
import { SheetHostContext } from './BottomSheet/SheetHost';
import { useAndroidBackHandler } from './BottomSheet/use-android-back-handler';
import type { FullScreenLayerProps } from './full-screen-layer';

/** Lies over the whole window, which answers to nothing else as long. */
export const FullScreenLayer = (props: FullScreenLayerProps) => {
  const host = useContext(SheetHostContext);
  return host === null ? null : createPortal(<Layer {...props} />, host ?? document.body);
};

const Layer = ({ label, onBack, onKey, children }: FullScreenLayerProps) => {
  const layerRef = useRef<HTMLDivElement>(null);
  useAndroidBackHandler(() => {
    onBack();
    return true;
  });
  useLayoutEffect(() => {
    const layer = layerRef.current;
    if (!layer) return;
    const stopListening = listenToKeys(layer);
    const release = openLayer(layer);
    return () => {
      stopListening();
      release();
    };
  }, []);

  const handOn = (event: KeyboardEvent) => {
    event.stopPropagation();
    if (onKey?.(event.key)) event.preventDefault();
  };
  return (
    <div
      aria-label={label}
      aria-modal
      // What it was opened from may answer to presses, and isn't meant by those in here.
      onClick={(event) => event.stopPropagation()}
      onKeyDown={handOn}
      ref={layerRef}
      role="dialog"
      style={LAYER}
      tabIndex={-1}
    >
      {children}
    </div>
  );
};

const LAYER: CSSProperties = { position: 'fixed', inset: 0, overflow: 'clip', outline: 'none' };
