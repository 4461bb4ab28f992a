import type { ReactNode } from 'react';
import { HapticContext, ScrollDisabledContext } from '../controls/application-context';
import { triggerHapticEffect } from '../store/haptic';
import { useScrollDisabled } from '../store/selectors/helpers';

/** Tells the controls what they need to know of the application. */
export const ControlProvider = ({ children }: { children: ReactNode }) => (
  <ScrollDisabledContext value={useScrollDisabled()}>
    <HapticContext value={triggerHapticEffect}>{children}</HapticContext>
  </ScrollDisabledContext>
);
