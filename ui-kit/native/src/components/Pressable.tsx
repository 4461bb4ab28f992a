import type { ComponentProps } from 'react';
import { Pressable as NativePressable } from 'react-native';
import { useMeantPress } from './presses/use-meant-press';

/** A view that can be pressed, and doesn't change its look. `Touchable` is for controls. */
export const Pressable = (props: ComponentProps<typeof NativePressable>) => (
  <NativePressable {...props} {...useMeantPress(props)} />
);
