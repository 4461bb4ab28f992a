/**
 * Props of a button beside a text field: a press on it leaves the focus in the field. Browsers
 * would move the focus to the button; phones don't.
 */
export const KEEP_FOCUS: object = {
  onMouseDown: (event: { preventDefault(): void }) => event.preventDefault(),
};
