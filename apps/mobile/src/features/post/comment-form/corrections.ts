import { ClientAuth } from '@korvane/auth';
import type { CommentFormState } from '../../../components/comments/comment-form-context';

type Correction = Pick<CommentFormState, 'known' | 'message'>;

/**
 * Unsaved edits of comments, by comment ID. They are kept in memory only, unlike drafts, because
 * the comment may have changed before the next start.
 */
const corrections = new Map<number | undefined, Correction>();
ClientAuth.on('logged-out', () => corrections.clear());

/** Whether the author has changed nothing, so that the edit can go on with a newer text. */
export const isUnchanged = ({ known = [], message }: Correction) =>
  known.every((text) => text === message);

export const keepCorrection = (id: number | undefined, correction: Correction) => {
  if (correction.message && !isUnchanged(correction)) corrections.set(id, correction);
  else corrections.delete(id);
};

/** Returns undefined for an undefined ID. */
export const readCorrection = (id: number | undefined) => corrections.get(id)?.message;

/** The form's state to edit a comment. Continues an unsaved edit. */
export const beginEdit = (id: number, original: string) => ({
  editCommentId: id,
  message: original,
  known: [original],
  ...corrections.get(id),
});
