import { type RefObject, useEffectEvent, useLayoutEffect, useRef } from 'react';
import { measureKeyboard, watchKeyboard } from '../browser-keyboard';
import { followDrag } from './drag';
import { listenToKeys } from './layer-keys';
import { openLayer } from './modal-layers';
import { SLIDE_MS } from './sheet-state';
import { createSlide } from './slide';

export type PanelParts = {
  [Part in 'layer' | 'shade' | 'panel' | 'handle']?: HTMLElement | null;
};

type Options = {
  open: boolean;
  /** Called when the user has dragged the panel down. Without it, the panel can't be dragged. */
  onDrag?: () => void;
  onGone: () => void;
};

/**
 * Makes a panel slide in and out, follow the finger, grow with its content and avoid the keyboard.
 */
export const usePanel = (parts: RefObject<PanelParts>, { open, onDrag, onGone }: Options) => {
  const slide = useRef<ReturnType<typeof createSlide>>(null);
  const settle = () => slide.current?.settle();
  const isDraggable = Boolean(onDrag);
  const release = useEffectEvent((isThrown: boolean) => {
    // Moves the panel back at once. The caller decides whether it closes.
    settle();
    if (isThrown) onDrag?.();
  });
  const leave = useEffectEvent(onGone);

  useLayoutEffect(() => {
    const { layer, shade, panel } = parts.current;
    if (!layer || !shade || !panel) return;
    slide.current = createSlide(panel, shade);
    const sizes = new ResizeObserver(slide.current.resize);
    sizes.observe(panel);
    const stopListening = listenToKeys(layer);
    const stopAvoiding = avoidKeyboard(layer);
    return () => {
      sizes.disconnect();
      stopListening();
      stopAvoiding();
    };
  }, [parts]);

  useLayoutEffect(() => {
    const { panel, handle } = parts.current;
    if (!isDraggable || !panel || !handle) return;
    return followDrag(panel, handle, {
      onMove: (drop) => slide.current?.drag(drop),
      onRelease: (isThrown) => release(isThrown),
    });
  }, [parts, isDraggable]);

  useLayoutEffect(() => {
    const { layer } = parts.current;
    if (open) {
      slide.current?.open();
      return layer ? openLayer(layer) : undefined;
    }
    slide.current?.close();
    const timer = setTimeout(() => leave(), SLIDE_MS);
    return () => clearTimeout(timer);
  }, [parts, open]);

  useLayoutEffect(() => {
    const { layer } = parts.current;
    if (!open || !layer) return;
    return ignoreTouches(layer, SLIDE_MS);
  }, [parts, open]);

  return settle;
};

/** Ignores touches while the panel slides in, because its options move under the finger. */
const ignoreTouches = (layer: HTMLElement, time: number) => {
  layer.style.pointerEvents = 'none';
  const timer = setTimeout(() => {
    layer.style.pointerEvents = '';
  }, time);
  return () => clearTimeout(timer);
};

/** Keeps the sheet above the keyboard. */
const avoidKeyboard = (layer: HTMLElement) =>
  watchKeyboard(() => {
    const covered = measureKeyboard();
    if (covered !== undefined) layer.style.bottom = `${covered}px`;
  });
