import type { TextBox, TextMeasure } from './text-box';

/** Devices lay texts out on a thread of their own and answer too late for a first drawing. */
export const measureText = (_box: TextBox): TextMeasure | undefined => undefined;
