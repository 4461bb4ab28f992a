import { createContext, createRef, type RefObject, use } from 'react';
import type { FlatList, TextInputInstance } from 'react-native';

export interface CommentFormState {
  /** In the scheme of the mention field. */
  message: string;
  /** The comment that is answered; none for a comment on the post itself. */
  parent?: number;
  /** The comment that is being corrected. */
  editCommentId?: number;
}

type Changes = Partial<CommentFormState>;
export type FormChange = Changes | ((state: CommentFormState) => Changes);

interface CommentFormContextValue {
  inputRef: RefObject<TextInputInstance | null>;
  // biome-ignore lint/suspicious/noExplicitAny: each screen lists its own rows
  flatListRef: RefObject<FlatList<any> | null>;
  formState: CommentFormState;
  handleChange: (change: FormChange) => void;
  cancelEdit: () => void;
  focus: () => void;
  /** The comment that was sent last from this form. */
  written?: number;
  setWritten: (id: number) => void;
}

const doNothing = () => {};

/** By which the form of a page, its field and its comments reach each other. */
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
