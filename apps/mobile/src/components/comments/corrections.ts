/**
 * Corrections of comments that are neither sent nor given up, by comment. Drafts outlast the page;
 * these don't, since the comment that they correct may be another by then.
 */
const corrections = new Map<number, string>();

export const keepCorrection = (id: number, text: string) => {
  if (text) corrections.set(id, text);
  else corrections.delete(id);
};

export const readCorrection = (id: number) => corrections.get(id);

/** A form that corrects a comment goes on with the correction that was left. */
export const beginEdit = (id: number, original: string) => ({
  editCommentId: id,
  message: readCorrection(id) ?? original,
});
