import type { ComponentProps } from 'react';
import type { Text } from 'react-native';

/** Phones shrink a text by themselves. */
export const useFitToLine = (
  _enabled: boolean,
): Pick<ComponentProps<typeof Text>, 'ref' | 'style'> | undefined => undefined;
