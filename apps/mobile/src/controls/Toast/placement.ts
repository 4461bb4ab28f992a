import { IS_ANDROID } from '@korvane/platform';
import type { ToastConfig } from '@korvane/utils';

type Place = {
  config: ToastConfig;
  layout: { width: number; height: number };
  /** Safe area of the device. */
  insets: { top: number; bottom: number };
  /** The margin between the toast and the sides of the window. */
  offset: number;
};

export const DEFAULT_TOAST_CONFIG: ToastConfig = {
  offsetTop: 0,
  offsetBottom: 25,
  position: 'top',
  from: 'top',
  animationSpeed: 300,
  autoHide: true,
  opacity: 1,
};

export const isFromSide = ({ from }: ToastConfig) => from === 'left' || from === 'right';

const getRestingEdge = ({ from, position }: ToastConfig) =>
  from === 'top' || from === 'bottom' ? from : position;

/** The distance between a visible toast and its edge of the screen. */
const getCurrentOffset = ({ config, layout, insets }: Place) => {
  const edge = getRestingEdge(config);
  const inset = insets[edge];
  const gap = edge === 'top' ? config.offsetTop : config.offsetBottom;
  const distance = isFromSide(config) ? gap : gap + layout.height + inset;
  return distance === 0 && IS_ANDROID ? 5 : distance + inset;
};

/** The translation of a toast once it has slid in, or out. */
export const getAnimationPosition = (place: Place, isHiding = false) => {
  const { config, layout, offset } = place;
  const direction = config.from === 'left' || config.from === 'top' ? 1 : -1;
  if (!isFromSide(config)) return isHiding ? 0 : direction * getCurrentOffset(place);
  // The toast leaves on the other side.
  return direction * (layout.width + direction * offset) * (isHiding ? 2 : 1);
};

/** The position of a toast before it slides in: just outside of the screen. */
export const getInitialPosition = (place: Place) => {
  const { config, layout, insets, offset } = place;
  if (isFromSide(config)) {
    return {
      [getRestingEdge(config)]: getCurrentOffset(place),
      left: config.from === 'left' ? -layout.width : layout.width,
    };
  }
  const edge = config.from as 'top' | 'bottom';
  return { [edge]: -(layout.height + insets[edge]), left: offset };
};
