export interface KeyboardState {
  isOpen: boolean;
  /** How much of the screen's end it covers. */
  height: number;
  /** The same, kept while it is closed. */
  lastHeight: number;
}

export const CLOSED: KeyboardState = { isOpen: false, height: 0, lastHeight: 0 };
