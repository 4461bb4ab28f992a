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
import { continueDraft, useCommentOnTheWay } from './drafts';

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

    // When a comment is published, no form may still contain it, and when it has failed, its text
    // returns.
    const place = { code, parent: formState.parent };
    const sent = useCommentOnTheWay(place);
    const [known, setKnown] = useState({ parent: place.parent, sent });
    if (known.sent !== sent || known.parent !== place.parent) {
      setKnown({ parent: place.parent, sent });
      const isDone = known.sent && !sent && known.parent === place.parent;
      if (isDone && formState.editCommentId === undefined) {
        setFormState(continueDraft(place));
      }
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
      keepCorrection(formState.editCommentId, { message: '' });
      handleChange((form) => continueDraft({ code, parent: form.parent }));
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

const createFormState = ({ code, initialForm, parent }: CommentFormParams): CommentFormState =>
  continueDraft({ code, parent: initialForm?.parent ?? parent }, initialForm?.message);
