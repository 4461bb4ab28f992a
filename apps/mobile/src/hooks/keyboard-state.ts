export interface KeyboardState {
  isOpen: boolean;
  /** How many pixels of the window's lower end the keyboard covers. */
  height: number;
}
