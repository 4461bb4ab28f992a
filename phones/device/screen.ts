export const PIXELS_PER_POINT = 3;

/** The sizes of a phone, in points. */
export interface Screen {
  width: number;
  height: number;
  /** The parts of the screen that belong to the system, such as the status bar. */
  insets: { top: number; bottom: number; left: number; right: number };
  keyboardHeight: number;
}

/** The size of every picture. */
export const PICTURE = { width: 100, height: 100 };
