type Props = {
  /** The brightness of its buttons. */
  style: 'dark' | 'light';
};

/**
 * Sets the style of Android's navigation bar. The component that was drawn last has priority.
 */
export const NavigationBar = (_: Props) => null;
