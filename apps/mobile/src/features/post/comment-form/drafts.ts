import type { CommentAttempts } from '@korvane/activities';
import { ClientAuth } from '@korvane/auth';
import { parseTextToApi } from '@korvane/delta';
import { createId, isObject } from '@korvane/utils';
import { useSyncExternalStore } from 'react';
import { clearComment, GUEST, getDraftCommentKey, setComment } from '../../../store/drafts-slice';
import { services } from '../../../store/services';
import { showAtOnce } from './show-at-once';

/**
 * Where a comment is written: the post's code, and the ID of the comment that is answered, if any.
 */
export interface CommentPlace {
  code: string;
  parent?: number;
  /** The author. By default, it is the signed-in member. */
  accountId?: number;
}

const own = (place: CommentPlace) => ({
  accountId: services.store.getState().auth.user?.id,
  ...place,
});

const getId = (place: CommentPlace) => {
  const { accountId, code, parent } = own(place);
  return `${accountId} ${getDraftCommentKey(code, parent)}`;
};

const find = (place: CommentPlace): CommentAttempts & { message?: unknown } => {
  const { accountId = GUEST, code, parent } = own(place);
  const { comments } = services.store.getState().drafts;
  const draft = comments[accountId]?.[getDraftCommentKey(code, parent)];
  return isObject(draft) ? draft : {};
};

/** The unsent text of a comment. */
export const readCommentDraft = (place: CommentPlace): string | undefined => {
  const { message } = find(place);
  return typeof message === 'string' ? message : undefined;
};

/**
 * The texts on their way to the API, by place. They outlive the form in which they were written, and
 * stay in their drafts until they are published.
 */
const onTheWay = new Map<string, string>();
// The next attempt to send the draft finds out whether the comment was published.
ClientAuth.on('logged-out', () => onTheWay.clear());

const listeners = new Set<() => void>();

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => listeners.delete(listener);
};
const tellForms = () =>
  showAtOnce(() => {
    for (const listener of listeners) listener();
  });

/** The comment from this place that is on its way to the API, if any. */
export const useCommentOnTheWay = (place: CommentPlace) =>
  useSyncExternalStore(subscribe, () => onTheWay.get(getId(place)));

/**
 * The form's state to write a comment. Continues its draft, but doesn't show a text that is on its
 * way: it would be sent again.
 */
export const continueDraft = (place: CommentPlace, initial = '') => {
  const draft = readCommentDraft(place);
  const sent = onTheWay.get(getId(place));
  return {
    editCommentId: undefined,
    parent: place.parent,
    message: sent === undefined ? draft || initial : withoutSent(draft, sent),
    hidden: sent,
  };
};

/** Keeps the text of a form, after the `hidden` text that the form doesn't show. */
export const keepCommentDraft = (place: CommentPlace, text: string, hidden = '') => {
  keep(place, { ...find(place), message: [hidden, text].filter(Boolean).join('\n') });
};

const keep = (place: CommentPlace, draft: CommentAttempts & { message: string }) => {
  const { dispatch } = services.store;
  dispatch(
    draft.message ? setComment({ ...own(place), message: draft }) : clearComment(own(place)),
  );
};

/**
 * Sends the text of a draft. `send` resolves to whether the comment was published. Then the draft
 * only keeps what was typed in the meantime. `known` are the comments that exist already.
 */
export const sendDraft = async (
  place: CommentPlace,
  { known, text }: { known: readonly string[]; text: string },
  send: (message: string, remembered: CommentAttempts) => Promise<boolean>,
) => {
  const author = own(place);
  const id = getId(author);
  if (onTheWay.has(id)) return;
  const message = parseTextToApi(text);
  const earlier = find(author);
  // The text replaces what was sent before it was continued. Any other text is another comment.
  const texts = earlier.texts?.filter((sent) => message.startsWith(sent.trim())) ?? [];
  const key = texts.at(-1) === message ? earlier.key : createId();
  const attempt = { ...(texts.length > 0 ? earlier : { known }), key, texts };
  keep(author, { since: Date.now(), ...attempt, message: text, texts: [...texts, message] });
  onTheWay.set(id, text);
  tellForms();
  const isPublished = await send(message, attempt);
  onTheWay.delete(id);
  if (isPublished) keep(author, { message: withoutSent(readCommentDraft(author), text) });
  tellForms();
};

/** The text that was typed while the rest was sent. */
const withoutSent = (text = '', sent: string) =>
  text.startsWith(sent) ? text.slice(sent.length).trimStart() : text;
