import type { TextBox, TextMeasure } from './text-box';

/**
 * Not available on phones, which lay out texts on another thread, too late for the first render.
 */
export const measureText = (_box: TextBox): TextMeasure | undefined => undefined;
