/**
 * For a button beside a text field: pressing it leaves the cursor where it is. On devices it does so
 * anyway; a browser would give the focus to the button.
 */
export const KEEP_FOCUS: object = {
  onMouseDown: (event: { preventDefault(): void }) => event.preventDefault(),
};
