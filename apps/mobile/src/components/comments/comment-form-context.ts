import { createContext, createRef, type RefObject, use } from 'react';
import type { FlatList, TextInputInstance } from 'react-native';

export interface CommentFormState {
  /** With mentions in the format of the mention field. */
  message: string;
  /** The ID of the comment that is answered; undefined for a comment on the post itself. */
  parent?: number;
  /** The ID of the comment that is being edited. */
  editCommentId?: number;
  /**
   * The text from which the edit was made, and those that were sent since. It may replace these
   * without a question.
   */
  known?: readonly string[];
  /**
   * The beginning of the draft, if it was on its way to the API when the form was opened. It isn't
   * part of `message`.
   */
  hidden?: string;
}

type Changes = Partial<CommentFormState>;
export type FormChange = Changes | ((state: CommentFormState) => Changes);

interface CommentFormContextValue {
  inputRef: RefObject<TextInputInstance | null>;
  // biome-ignore lint/suspicious/noExplicitAny: the type of the rows depends on the screen
  flatListRef: RefObject<FlatList<any> | null>;
  formState: CommentFormState;
  handleChange: (change: FormChange) => void;
  cancelEdit: () => void;
  focus: () => void;
  /** The ID of the comment that was sent last. */
  written?: number;
  setWritten: (id: number) => void;
}

const doNothing = () => {};

/** Connects the comment form of a page with its list of comments. */
export const CommentFormContext = createContext<CommentFormContextValue>({
  inputRef: createRef(),
  flatListRef: createRef(),
  formState: { message: '' },
  handleChange: doNothing,
  cancelEdit: doNothing,
  focus: doNothing,
  setWritten: doNothing,
});

export const useCommentFormContext = () => use(CommentFormContext);
