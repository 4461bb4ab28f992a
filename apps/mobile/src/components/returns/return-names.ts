import type { ReturnType } from '@korvane/settings';

export const RETURN_NAMES: Record<ReturnType, string> = {
  absolute: 'shared:return_absolute',
  relative: 'shared:return_relative',
};
