import { ClientAuth } from '@korvane/auth';

/**
 * Unsaved edits of comments, by comment ID. They are kept in memory only, unlike drafts, because
 * the comment may have changed before the next start.
 */
const corrections = new Map<number | undefined, string>();
ClientAuth.on('logged-out', () => corrections.clear());

export const keepCorrection = (id: number | undefined, text: string) => {
  if (text) corrections.set(id, text);
  else corrections.delete(id);
};

/** Returns undefined for an undefined ID. */
export const readCorrection = (id: number | undefined) => corrections.get(id);

/** The form's state to edit a comment. Continues an unsaved edit. */
export const beginEdit = (id: number, original: string) => ({
  editCommentId: id,
  message: readCorrection(id) ?? original,
});
