import { ShinyButton } from '@korvane/ui-kit';
import { useFeatureFlagVariantName } from '@korvane/utils';
import type { ComponentProps } from 'react';
import { CALL_TO_ACTION_COLOR_FLAG } from '../utils/config';

/** Button for the most important action. Its colour depends on a feature flag. */
export const ShinyButtonColored = (props: Omit<ComponentProps<typeof ShinyButton>, 'color'>) => {
  const variant = useFeatureFlagVariantName(CALL_TO_ACTION_COLOR_FLAG);
  return <ShinyButton {...props} color={variant === 'blue' ? 'blue' : 'gray'} />;
};
