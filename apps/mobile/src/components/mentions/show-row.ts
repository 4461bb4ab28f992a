/** Scrolls to a row that an arrow key has reached. */
export const showRow = (id: string) =>
  document.getElementById(id)?.scrollIntoView({ block: 'nearest' });
