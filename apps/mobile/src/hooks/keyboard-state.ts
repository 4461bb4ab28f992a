export interface KeyboardState {
  isOpen: boolean;
  /** How many pixels of the screen's lower end the keyboard covers. */
  height: number;
  /** The last height that wasn't 0. */
  lastHeight: number;
}

export const CLOSED: KeyboardState = { isOpen: false, height: 0, lastHeight: 0 };
