import { useLayoutEffect, useRef } from 'react';
import type { TextInstance } from 'react-native';

// One observer for all texts, because it reports all sizes together after a layout. Old browsers
// and jsdom have none; a long text then overflows.
const observer =
  typeof ResizeObserver === 'undefined'
    ? undefined
    : new ResizeObserver((entries) => {
        for (const { target } of entries) fit(target as HTMLElement);
      });

/**
 * Browsers can't shrink a text to fit its line, so a text that is too long is scaled down. This
 * needs no new layout, and the natural width of the text can still be read.
 */
const fit = (text: HTMLElement) => {
  const isTooLong = text.scrollWidth > text.clientWidth + 1;
  text.style.transform = isTooLong ? `scale(${text.clientWidth / text.scrollWidth})` : '';
};

/**
 * Each text as it was last measured. All digits have the same width, so they are replaced by zeros.
 */
const measured = new WeakMap<HTMLElement, string>();

export const useFitToLine = (enabled: boolean) => {
  const ref = useRef<TextInstance>(null);
  // After each render, because a changed text doesn't always change the size of its box.
  useLayoutEffect(() => {
    const text = ref.current as HTMLElement | null;
    if (!enabled || !text) return;
    const template = text.textContent.replace(/\d/g, '0');
    if (template === measured.get(text)) return;
    measured.set(text, template);
    observer?.unobserve(text);
    observer?.observe(text);
  });
  useLayoutEffect(() => {
    const text = ref.current as HTMLElement | null;
    return () => {
      if (!text) return;
      observer?.unobserve(text);
      measured.delete(text);
    };
  }, []);
  return enabled ? { ref, style: FITTING } : undefined;
};

const FITTING = { overflow: 'visible', minWidth: 0, transformOrigin: 'left center' } as const;
