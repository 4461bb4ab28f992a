export const PIXELS_PER_POINT = 3;

/** The sizes of a phone, in points. */
export interface Screen {
  width: number;
  height: number;
  /** The parts of the screen that belong to the system, such as the status bar. */
  insets: { top: number; bottom: number; left: number; right: number };
  keyboardHeight: number;
  /** In split screen on Android: where the window is on the display while the keyboard is closed. */
  split?: { top: number; displayHeight: number };
}

/** The sizes that React Native reads from the system. */
export const describeScreen = ({ width, height, split }: Screen) => {
  const window = { width, height, scale: PIXELS_PER_POINT, fontScale: 1 };
  const screen = { ...window, height: split?.displayHeight ?? height };
  const toPixels = (size: typeof window) => ({
    ...size,
    width: size.width * PIXELS_PER_POINT,
    height: size.height * PIXELS_PER_POINT,
    densityDpi: 480,
  });
  return {
    ...{ window, screen },
    ...{ windowPhysicalPixels: toPixels(window), screenPhysicalPixels: toPixels(screen) },
  };
};

/** The size of every picture. */
export const PICTURE = { width: 100, height: 100 };
