import { useTimer } from '@korvane/utils';
import { type ComponentType, useEffect, useEffectEvent, useRef, useState } from 'react';
import type { FlatList, TextInputInstance } from 'react-native';
import {
  CommentFormContext,
  type CommentFormState,
  type FormChange,
} from '../../../components/comments/comment-form-context';
import { focusAtEnd } from '../../../components/mentions/write-text';
import { keepCorrection } from './corrections';
import { endEdit, readCommentDraft } from './drafts';

export type CommentFormParams = {
  /** The code of the post. */
  code: string;
  /** The ID of the comment whose thread is shown. A new comment answers this one by default. */
  parent?: number;
  autoFocus?: boolean;
  initialForm?: { message?: string; parent?: number };
};

/**
 * Provides the state of the comment form to a screen, because its list of comments uses it as well.
 */
export const withCommentForm = <Props extends CommentFormParams>(Component: ComponentType<Props>) =>
  function WithCommentFormComponent(props: Props) {
    const { autoFocus, code, initialForm } = props;
    const parent = initialForm?.parent ?? props.parent;
    const [formState, setFormState] = useState(() => createFormState(props));
    const [shownParent, setShownParent] = useState(parent);
    if (shownParent !== parent) {
      setShownParent(parent);
      setFormState(createFormState(props));
    }

    const [written, setWritten] = useState<number>();
    const inputRef = useRef<TextInputInstance>(null);
    const flatListRef = useRef<FlatList>(null);
    const [timerRef] = useTimer();
    const handleChange = (change: FormChange) =>
      setFormState((state) => ({
        ...state,
        ...(typeof change === 'function' ? change(state) : change),
      }));
    const cancelEdit = () => {
      keepCorrection(formState.editCommentId, '');
      handleChange((form) => endEdit({ code, parent: form.parent }));
    };
    const focus = () => {
      // After the pressed button has taken the focus.
      timerRef.current = setTimeout(() => focusAtEnd(inputRef.current), 0);
    };
    const focusOnOpening = useEffectEvent(focus);
    useEffect(() => {
      if (autoFocus) focusOnOpening();
    }, [autoFocus]);

    const form = {
      inputRef,
      flatListRef,
      formState,
      handleChange,
      cancelEdit,
      focus,
      written,
      setWritten,
    };
    return (
      <CommentFormContext value={form}>
        <Component {...props} />
      </CommentFormContext>
    );
  };

const createFormState = ({ code, initialForm, parent: root }: CommentFormParams) => {
  const parent = initialForm?.parent ?? root;
  const message = readCommentDraft({ code, parent }) || initialForm?.message || '';
  return { message, parent, editCommentId: undefined } as CommentFormState;
};
