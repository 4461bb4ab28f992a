import { type CSSProperties, type KeyboardEvent, useContext, useLayoutEffect, useRef } from 'react';
import { createPortal } from 'react-dom';
import { listenToKeys } from './BottomSheet/layer-keys';
import { openLayer } from './BottomSheet/modal-layers';
import { SheetHostContext } from './BottomSheet/SheetHost';
import { useAndroidBackHandler } from './BottomSheet/use-android-back-handler';
import type { FullScreenModalProps } from './full-screen-modal';
import { useLayer } from './use-layer';

/** Covers the whole window. The keyboard and screen readers can't reach anything else meanwhile. */
export const FullScreenModal = (props: FullScreenModalProps) => {
  const host = useContext(SheetHostContext);
  return host === null ? null : createPortal(<Layer {...props} />, host ?? document.body);
};

const Layer = ({ label, onBack, onKey, animationType, children }: FullScreenModalProps) => {
  const layerRef = useRef<HTMLDivElement>(null);
  useAndroidBackHandler(() => {
    onBack();
    return true;
  });
  useLayer(onBack);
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

  const isFading = animationType === 'fade';
  useLayoutEffect(() => {
    const layer = layerRef.current;
    if (!isFading || matchMedia('(prefers-reduced-motion: reduce)').matches) return;
    // Browsers without animations show and remove the layer at once.
    if (!layer?.animate) return;
    layer.animate({ opacity: [0, 1] }, FADE_MS);
    return () => fadeOut(layer);
  }, [isFading]);

  const handleKey = (event: KeyboardEvent) => {
    event.stopPropagation();
    if (onKey?.(event.key)) event.preventDefault();
  };
  return (
    <div
      aria-label={label}
      aria-modal
      // React passes clicks on to the component that opened the modal, even through a portal.
      onClick={(event) => event.stopPropagation()}
      onKeyDown={handleKey}
      ref={layerRef}
      role="dialog"
      style={LAYER}
      tabIndex={-1}
    >
      {children}
    </div>
  );
};

const FADE_MS = 300;

/** React removes the layer at once, so a copy of it fades out instead. */
const fadeOut = (layer: HTMLElement) => {
  const copy = layer.cloneNode(true) as HTMLElement;
  copy.inert = true;
  copy.ariaHidden = 'true';
  layer.after(copy);
  const remove = () => copy.remove();
  copy.animate({ opacity: [1, 0] }, FADE_MS).finished.then(remove, remove);
};

const LAYER: CSSProperties = { position: 'fixed', inset: 0, overflow: 'clip', outline: 'none' };
