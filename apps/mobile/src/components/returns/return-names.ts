import type { ReturnType } from '@korvane/settings';
import type { TextKey } from '@korvane/translations';

export const RETURN_NAMES: Record<ReturnType, TextKey> = {
  absolute: 'shared:return_absolute',
  relative: 'shared:return_relative',
};
