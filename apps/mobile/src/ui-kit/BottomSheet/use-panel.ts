import { type RefObject, useEffectEvent, useLayoutEffect, useRef } from 'react';
import { measureKeyboard, watchKeyboard } from '../browser-keyboard';
import { followDrag } from './drag';
import { listenToKeys } from './layer-keys';
import { openLayer } from './modal-layers';
import { createSlide, SLIDE_TIME } from './slide';

export type PanelParts = {
  [Part in 'layer' | 'shade' | 'panel' | 'handle']?: HTMLElement | null;
};

type Options = {
  open: boolean;
  /** Somebody has dragged the panel down; without this it can't be dragged. */
  onDrag?: () => void;
  onGone: () => void;
};

/** Lets a panel slide in and out, follow a finger, grow with its content and avoid the keyboard. */
export const usePanel = (parts: RefObject<PanelParts>, { open, onDrag, onGone }: Options) => {
  const slide = useRef<ReturnType<typeof createSlide>>(null);
  const settle = () => slide.current?.settle();
  const isDraggable = Boolean(onDrag);
  const release = useEffectEvent((isThrown: boolean) => {
    // The owner decides whether it goes. Until then it is on its way back.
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
    const timer = setTimeout(() => leave(), SLIDE_TIME);
    return () => clearTimeout(timer);
  }, [parts, open]);

  useLayoutEffect(() => {
    const { layer } = parts.current;
    if (!open || !layer) return;
    return ignoreFingers(layer, SLIDE_TIME);
  }, [parts, open]);

  return settle;
};

/** Whoever presses twice would choose, unseen, what comes up under the finger. */
const ignoreFingers = (layer: HTMLElement, time: number) => {
  layer.style.pointerEvents = 'none';
  const timer = setTimeout(() => {
    layer.style.pointerEvents = '';
  }, time);
  return () => clearTimeout(timer);
};

/** A sheet stands on the keyboard. */
const avoidKeyboard = (layer: HTMLElement) =>
  watchKeyboard(() => {
    const covered = measureKeyboard();
    if (covered !== undefined) layer.style.bottom = `${covered}px`;
  });
