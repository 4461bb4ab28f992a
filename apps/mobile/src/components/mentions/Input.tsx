import { MentionType, readInputText, type TypedMention } from '@korvane/delta';
import { IS_IOS, IS_WEB } from '@korvane/platform';
import { RStyleSheet } from '@korvane/ui-kit';
import { type RefObject, useEffect, useRef, useState } from 'react';
import type { StyleProp, TextInputInstance, TextStyle, ViewStyle } from 'react-native';
import type { InputProps } from '../../ui-kit/Input';
import { InputWrapper, type InputWrapperProps } from '../../ui-kit/InputWrapper';
import { Mentions } from './Mentions';
import { MentionTextField } from './MentionTextField';
import { measureFieldOffset } from './measure-field';
import { getFirstMentionSuggestion, type MentionRecord } from './mention-record';
import { useMentionText } from './use-mention-text';
import { focusAtEnd } from './write-text';

export type MentionInputProps = Omit<InputProps, 'component' | 'ref' | 'selection' | 'value'> &
  Pick<InputWrapperProps, 'error' | 'errorProps' | 'label' | 'labelProps' | 'onLayout'> & {
    /** With its mentions as fields hold them: `@[anna](anna)`. */
    value: string;
    classes?: {
      container?: StyleProp<ViewStyle>;
      content?: StyleProp<ViewStyle>;
      text?: StyleProp<TextStyle>;
    };
    /** Between the list of suggestions and the keyboard of a device. */
    mentionsOffset?: number;
    disableMention?: boolean;
    /** All of them, unless told otherwise. */
    allowedMentions?: readonly MentionType[];
  };

const ALL_MENTIONS = Object.values(MentionType);

/** A screen that is still sliding in would lose the focus. */
const AUTO_FOCUS_DELAY = IS_IOS ? 200 : 350;

/** A text field in which people, hashtags and instruments can be mentioned. */
export const Input = ({
  value,
  onChange,
  name = '',
  classes,
  mentionsOffset = 0,
  inputRef,
  autoFocus = false,
  disableMention = false,
  allowedMentions = ALL_MENTIONS,
  label,
  labelProps,
  error,
  errorProps,
  onLayout,
  onFocus,
  onBlur,
  onKeyPress,
  onSubmitEditing,
  ...props
}: MentionInputProps) => {
  const mentionRef = useRef<MentionRecord>({ results: [] });
  const [isFocus, setFocus] = useState(false);
  const [fieldOffset, setFieldOffset] = useState(0);
  const [activeRow, setActiveRow] = useState<string>();
  const content = readInputText(value);
  const { input, typed, choose, close, onChangeText, onSelectionChange } = useMentionText({
    value,
    onChange: (text) => onChange(text, name),
    allowedMentions: disableMention ? [] : allowedMentions,
  });
  useAutoFocus(input, autoFocus);

  /** The return key means the highlighted row, as long as there is one. */
  const takeSuggestion = () => {
    const suggestion = getFirstMentionSuggestion(mentionRef);
    if (!typed || !suggestion) return false;
    choose(suggestion);
    return true;
  };
  const changeText = (text: string) => {
    setFieldOffset(measureFieldOffset(input.current));
    // Where lines may follow each other, a device tells of the return key by its letter only.
    const isReturn = !IS_WEB && typed && text === breakLine(content.text, typed);
    if (!isReturn || !takeSuggestion()) onChangeText(text);
  };
  const answerKey = (key: string) => {
    if (key === 'Enter') return takeSuggestion();
    if (key === 'Escape') close();
    else if (key === 'ArrowDown') mentionRef.current.moveChoice?.(1);
    else if (key === 'ArrowUp') mentionRef.current.moveChoice?.(-1);
    else return false;
    return true;
  };

  return (
    <InputWrapper
      classes={{
        container: [styles.container, classes?.container],
        content: classes?.content,
      }}
      error={error}
      errorProps={errorProps}
      label={label}
      labelProps={labelProps}
      onLayout={onLayout}
    >
      <MentionTextField
        submitBehavior={props.multiline ? 'newline' : 'submit'}
        {...props}
        {...(activeRow && { 'aria-activedescendant': activeRow, 'aria-autocomplete': 'list' })}
        content={content}
        inputRef={input}
        onBlur={(event) => {
          setFocus(false);
          onBlur?.(event);
        }}
        onChange={changeText}
        onFocus={(event) => {
          setFocus(true);
          onFocus?.(event);
        }}
        onKeyPress={(event) => {
          const isForList = IS_WEB && activeRow && !isComposing(event.nativeEvent);
          if (isForList && answerKey(event.nativeEvent.key)) event.preventDefault();
          else onKeyPress?.(event);
        }}
        onSelectionChange={onSelectionChange}
        onSubmitEditing={(event) => {
          if (!takeSuggestion()) onSubmitEditing?.(event);
        }}
        ref={inputRef}
        style={classes?.text}
      />
      <Mentions
        autoSize
        bottomOffset={Math.max(mentionsOffset, fieldOffset)}
        isFocus={isFocus}
        keyword={typed?.keyword}
        mentionRef={mentionRef}
        onActiveRow={setActiveRow}
        onSuggestionPress={choose}
        type={typed?.type}
      />
    </InputWrapper>
  );
};

/** The text after the return key at the end of what is being typed. */
const breakLine = (text: string, { start, keyword }: TypedMention) => {
  const caret = start + keyword.length + 1;
  return `${text.slice(0, caret)}\n${text.slice(caret)}`;
};

/** Keys that choose between characters of another script belong to that choice. */
const isComposing = (event: object) => {
  const { isComposing: isOpen, keyCode } = event as KeyboardEvent;
  return isOpen || keyCode === 229;
};

const useAutoFocus = (input: RefObject<TextInputInstance | null>, autoFocus: boolean) =>
  useEffect(() => {
    if (!autoFocus) return;
    const timer = setTimeout(() => focusAtEnd(input.current), AUTO_FOCUS_DELAY);
    return () => clearTimeout(timer);
  }, [input, autoFocus]);

const styles = RStyleSheet.create({ container: { flex: 1, justifyContent: 'center' } });
