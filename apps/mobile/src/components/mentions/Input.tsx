import { MentionType, readInputText, type TypedMention } from '@korvane/delta';
import { IS_IOS, IS_WEB } from '@korvane/platform';
import { RStyleSheet } from '@korvane/ui-kit';
import { type RefObject, useEffect, useRef, useState } from 'react';
import type { StyleProp, TextInputInstance, TextStyle, ViewStyle } from 'react-native';
import type { InputProps } from '../../controls/Input';
import { InputWrapper, type InputWrapperProps } from '../../controls/InputWrapper';
import { Mentions } from './Mentions';
import { MentionTextField } from './MentionTextField';
import { measureFieldOffset } from './measure-field';
import { getFirstMentionSuggestion, type MentionRecord } from './mention-record';
import { useMentionText } from './use-mention-text';
import { focusAtEnd } from './write-text';

export type MentionInputProps = Omit<InputProps, 'component' | 'ref' | 'selection' | 'value'> &
  Pick<InputWrapperProps, 'error' | 'errorProps' | 'label' | 'labelProps' | 'onLayout'> & {
    /** With mentions in the format `@[anna](anna)`. */
    value: string;
    classes?: {
      container?: StyleProp<ViewStyle>;
      content?: StyleProp<ViewStyle>;
      text?: StyleProp<TextStyle>;
    };
    /** The distance between the suggestions and the keyboard on phones. */
    mentionsOffset?: number;
    disableMention?: boolean;
    /** Defaults to all types. */
    allowedMentions?: readonly MentionType[];
  };

const ALL_MENTIONS = Object.values(MentionType);

/** A field on a screen that is still sliding in would lose the focus. */
const AUTO_FOCUS_DELAY_MS = IS_IOS ? 200 : 350;

/** A text field in which members, hashtags and instruments can be mentioned. */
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

  /** Inserts the highlighted suggestion. Returns false if there is none. */
  const takeSuggestion = () => {
    const suggestion = getFirstMentionSuggestion(mentionRef);
    if (!typed || !suggestion) return false;
    choose(suggestion);
    return true;
  };
  const changeText = (text: string) => {
    setFieldOffset(measureFieldOffset(input.current));
    // In multiline fields, phones report the return key only as a line break in the text.
    const isReturn = !IS_WEB && typed && text === breakLine(content.text, typed);
    if (!isReturn || !takeSuggestion()) onChangeText(text);
  };
  const handleListKey = (key: string) => {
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
          if (isForList && handleListKey(event.nativeEvent.key)) event.preventDefault();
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

/** The text after a line break was typed at the end of the mention. */
const breakLine = (text: string, { start, keyword }: TypedMention) => {
  const caret = start + keyword.length + 1;
  return `${text.slice(0, caret)}\n${text.slice(caret)}`;
};

/** Whether the key belongs to an input method, for instance for Japanese. */
const isComposing = (event: object) => {
  const { isComposing: isOpen, keyCode } = event as KeyboardEvent;
  return isOpen || keyCode === 229;
};

const useAutoFocus = (input: RefObject<TextInputInstance | null>, autoFocus: boolean) =>
  useEffect(() => {
    if (!autoFocus) return;
    const timer = setTimeout(() => focusAtEnd(input.current), AUTO_FOCUS_DELAY_MS);
    return () => clearTimeout(timer);
  }, [input, autoFocus]);

const styles = RStyleSheet.create({ container: { flex: 1, justifyContent: 'center' } });
