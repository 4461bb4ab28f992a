import type { ReactNode } from 'react';
import { triggerHapticEffect } from '../store/haptic';
import { useScrollDisabled } from '../store/selectors/helpers';
import { HapticContext, ScrollDisabledContext } from '../ui-kit/application-context';

/** Tells the controls of `ui-kit/` what they need to know of the application. */
export const ControlProvider = ({ children }: { children: ReactNode }) => (
  <ScrollDisabledContext value={useScrollDisabled()}>
    <HapticContext value={triggerHapticEffect}>{children}</HapticContext>
  </ScrollDisabledContext>
);
