/** Scrolls to the row that was selected with an arrow key. */
export const showRow = (id: string) =>
  document.getElementById(id)?.scrollIntoView({ block: 'nearest' });
