import { px2dp, toElement } from '@korvane/ui-kit';
import type { TextInputInstance } from 'react-native';
import { measureKeyboard } from '../../controls/browser-keyboard';
import { SUGGESTIONS_HEIGHT } from './MentionSuggestions';

/** Leaves space for the field's outline. */
const DISTANCE = 8;

/**
 * The distance from the lower edge of the visible page to the field, so that the suggestions can be
 * placed above the field. 0 if there isn't enough space above it.
 */
export const measureFieldOffset = (field: TextInputInstance | null): number => {
  const top = toElement(field)?.getBoundingClientRect().top ?? 0;
  if (top < px2dp(SUGGESTIONS_HEIGHT)) return 0;
  return innerHeight - top + px2dp(DISTANCE) - (measureKeyboard() ?? 0);
};
