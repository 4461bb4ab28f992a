import { sum } from 'es-toolkit';
import type { Host, Platform } from '../device/host.ts';
import type { ViewNode } from '../device/renderer.ts';
import { INSETS, SCREEN } from '../device/screen.ts';

const HEIGHT = 336;

/**
 * Opens over the application without changing its size, as on iOS and newer versions of Android.
 */
export const createKeyboard = (platform: Platform, emit: Parameters<Host['onEvent']>[0]) => {
  const move = (event: string, height: number) => {
    const place = { screenX: 0, screenY: SCREEN.height - height, width: SCREEN.width, height };
    const details = { duration: 0, easing: 'keyboard', endCoordinates: place };
    if (platform === 'ios') emit(`keyboardWill${event}`, details);
    // On Android, the height doesn't include the navigation bar.
    else place.height = Math.max(0, height - INSETS.bottom);
    emit(`keyboardDid${event}`, details);
  };
  return {
    /** `moreRows` is an additional height, as some languages need it. */
    open: (moreRows = 0) => move('Show', HEIGHT + moreRows),
    close: () => move('Hide', 0),
    /** By how many points the views around an element lift it above the keyboard. */
    readLift: (way: ViewNode[]) =>
      sum(
        way.flatMap(({ props }) => [props.bottom, props.paddingBottom].map(Number).filter(Boolean)),
      ),
  };
};
