import { px2dp } from '@korvane/ui-kit';
import type { TextInputInstance } from 'react-native';
import { measureKeyboard } from '../../ui-kit/browser-keyboard';
import { SUGGESTIONS_HEIGHT } from './MentionSuggestions';

/** Leaves the field its outline. */
const DISTANCE = 8;

/**
 * From the lower edge of what is seen of the page up to the field, so that a list can stand on it;
 * 0 where there is no room above it.
 */
export const measureFieldOffset = (field: TextInputInstance | null): number => {
  const top = (field as unknown as HTMLElement | null)?.getBoundingClientRect().top ?? 0;
  if (top < px2dp(SUGGESTIONS_HEIGHT)) return 0;
  return innerHeight - top + px2dp(DISTANCE) - (measureKeyboard() ?? 0);
};
