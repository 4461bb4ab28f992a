/**
 * Corrections of comments that are neither sent nor given up, by comment. Drafts outlast the page;
 * these don't, since the comment that they correct may be another by then.
 */
const corrections = new Map<number | undefined, string>();

export const keepCorrection = (id: number | undefined, text: string) => {
  if (text) corrections.set(id, text);
  else corrections.delete(id);
};

/** Of no comment there is none. */
export const readCorrection = (id: number | undefined) => corrections.get(id);

/** A form that corrects a comment goes on with the correction that was left. */
export const beginEdit = (id: number, original: string) => ({
  editCommentId: id,
  message: readCorrection(id) ?? original,
});
