import { useLayoutEffect, useRef } from 'react';
import type { TextInstance } from 'react-native';

// One observer for all texts: it tells their sizes together, when the page is laid out anyway.
// Old browsers and the test document have none; there a long text runs over.
const observer =
  typeof ResizeObserver === 'undefined'
    ? undefined
    : new ResizeObserver((entries) => {
        for (const { target } of entries) fit(target as HTMLElement);
      });

/**
 * Browsers can't shrink a text to fit its line, so one that is too long is drawn smaller. That
 * leaves the layout alone, and its natural width can be read at any time.
 */
const fit = (text: HTMLElement) => {
  const isTooLong = text.scrollWidth > text.clientWidth + 1;
  text.style.transform = isTooLong ? `scale(${text.clientWidth / text.scrollWidth})` : '';
};

/** What each text looked like when it was last measured. Digits are equally wide. */
const measured = new WeakMap<HTMLElement, string>();

export const useFitToLine = (enabled: boolean) => {
  const ref = useRef<TextInstance>(null);
  // After every drawing: a changed text need not change the size of its box.
  useLayoutEffect(() => {
    const text = ref.current as HTMLElement | null;
    if (!enabled || !text) return;
    const shape = text.textContent.replace(/\d/g, '0');
    if (shape === measured.get(text)) return;
    measured.set(text, shape);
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
