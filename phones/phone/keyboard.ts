import { sum } from 'es-toolkit';
import type { Host, Platform } from '../device/host.ts';
import type { ViewNode } from '../device/renderer.ts';
import { INSETS, SCREEN } from '../device/screen.ts';

const HEIGHT = 336;

/** Opens over the application, which keeps its size: since some years on Android, too. */
export const createKeyboard = (platform: Platform, tell: Parameters<Host['onEvent']>[0]) => {
  const move = (event: string, height: number) => {
    const place = { screenX: 0, screenY: SCREEN.height - height, width: SCREEN.width, height };
    const details = { duration: 0, easing: 'keyboard', endCoordinates: place };
    if (platform === 'ios') tell(`keyboardWill${event}`, details);
    // Android leaves out the bar with its own buttons.
    else place.height = Math.max(0, height - INSETS.bottom);
    tell(`keyboardDid${event}`, details);
  };
  return {
    /** Some languages need more rows than others. */
    open: (moreRows = 0) => move('Show', HEIGHT + moreRows),
    close: () => move('Hide', 0),
    /** By how much the views around something lift it. */
    readLift: (way: ViewNode[]) =>
      sum(
        way.flatMap(({ props }) => [props.bottom, props.paddingBottom].map(Number).filter(Boolean)),
      ),
  };
};
