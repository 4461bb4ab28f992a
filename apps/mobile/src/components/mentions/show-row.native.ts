/** Phones have no arrow keys. */
export const showRow = (_id: string) => {};
