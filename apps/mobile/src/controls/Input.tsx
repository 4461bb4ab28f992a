import { IS_IOS, IS_WEB } from '@korvane/platform';
import { createDynamicStyles, Font, usePressCheck, useTheme } from '@korvane/ui-kit';
import { mergeRefs } from '@korvane/utils';
import { type ComponentType, type Ref, type RefObject, useEffect, useRef } from 'react';
import {
  type KeyboardTypeOptions,
  TextInput,
  type TextInputInstance,
  type TextInputProps,
} from 'react-native';
import { useFormField } from './FormFields';
import { useField, useSpokenState } from './field-context';
import { revealField } from './reveal-field';
import { selectOnFocus } from './select-text';

export const TEXT_INPUT_PADDING_HORIZONTAL = 16;

export type InputProps = Omit<TextInputProps, 'onChange' | 'onChangeText'> & {
  /** Gets the text and then the name, so that one handler can serve a whole form. */
  onChange(text: string, name: string): void;
  name?: string;
  disabled?: boolean;
  type?: KeyboardTypeOptions;
  component?: ComponentType<TextInputProps & { ref?: Ref<TextInputInstance> }>;
  ref?: Ref<TextInputInstance>;
  inputRef?: Ref<TextInputInstance>;
};

/** Settings for correction and autofill, by type of keyboard. */
const TYPING_AIDS: Partial<Record<KeyboardTypeOptions, TextInputProps>> = {
  'email-address': { autoCapitalize: 'none', autoComplete: 'email', autoCorrect: false },
  'phone-pad': { autoComplete: 'tel' },
};

export const Input = ({
  onChange,
  name = '',
  disabled = false,
  type = 'default',
  component: Component = TextInput,
  ref,
  inputRef,
  autoFocus = false,
  multiline = false,
  selectTextOnFocus = false,
  onFocus,
  onBlur,
  onSubmitEditing,
  style,
  ...props
}: InputProps) => {
  const { keyboardAppearance, palette } = useTheme();
  const styles = useStyles();
  const field = useField();
  const focusRef = useAutoFocus(autoFocus);
  const { note } = usePressCheck();
  const reveal = useReveal(focusRef);
  const isRequired = Boolean(field?.isRequired);
  const isMissing = isRequired && props.value === '';
  const form = useFormField(focusRef, { disabled, isMissing });
  const isLast = props.enterKeyHint !== 'next' && props.returnKeyType !== 'next';
  const handleFocus: TextInputProps['onFocus'] = (event) => {
    form?.markEntered();
    field?.setFocused(true);
    if (!IS_WEB) reveal();
    onFocus?.(event);
  };
  return (
    <Component
      allowFontScaling={false}
      editable={!disabled}
      keyboardAppearance={keyboardAppearance}
      keyboardType={type}
      placeholderTextColor={palette.inputPlaceholderText}
      {...TYPING_AIDS[type]}
      // Without a label, screen readers read the placeholder.
      aria-label={field?.label || props.placeholder}
      aria-labelledby={field?.labelId}
      {...useSpokenState(isRequired, isMissing)}
      {...props}
      {...(IS_WEB && !multiline && { blurOnSubmit: !props.submitBehavior && hasTouchKeyboard() })}
      multiline={multiline}
      // On iOS, the keyboard would cover the lines that a text gets while it is being written.
      {...(IS_IOS && multiline && { onContentSizeChange: reveal })}
      onBlur={(event) => {
        field?.setFocused(false);
        onBlur?.(event);
      }}
      onChangeText={(text) => onChange(text, name)}
      // The keyboard moves other controls to this place.
      onStartShouldSetResponderCapture={note}
      onSubmitEditing={
        onSubmitEditing &&
        ((event) => {
          onSubmitEditing(event);
          if (isLast) form?.markSent();
        })
      }
      {...(selectTextOnFocus ? selectOnFocus(handleFocus) : { onFocus: handleFocus })}
      ref={mergeRefs([focusRef, inputRef, ref])}
      style={[
        styles.input,
        disabled && styles.disabled,
        // The `InputWrapper` shows the focus.
        field && styles.framed,
        field && multiline && styles.framedLines,
        style,
        { textAlignVertical: multiline ? 'top' : 'center' },
      ]}
    />
  );
};

/**
 * react-native-web 0.21 ignores `submitBehavior` and removes the focus from a field on Enter. This
 * is right for touch screens, because it closes their keyboard. With any other keyboard the field
 * must keep the focus, or the next letters would be lost.
 */
const hasTouchKeyboard = () => matchMedia('(pointer: coarse)').matches;

/** Returns a function that scrolls to the field while it has the focus. */
const useReveal = (ref: RefObject<TextInputInstance | null>) => () => {
  if (ref.current?.isFocused()) revealField(ref.current);
};

/**
 * Focuses the field after a moment, because a screen that is still sliding in would lose the focus.
 */
const useAutoFocus = (autoFocus: boolean) => {
  const ref = useRef<TextInputInstance>(null);
  useEffect(() => {
    if (!autoFocus) return;
    const timer = setTimeout(() => ref.current?.focus(), 1);
    return () => clearTimeout(timer);
  }, [autoFocus]);
  return ref;
};

const useStyles = createDynamicStyles(({ palette }) => ({
  input: {
    flex: 1,
    // By default, browsers make a field wide enough for 20 letters, which would push its neighbours
    // aside.
    minWidth: 0,
    alignSelf: 'stretch',
    paddingVertical: 0,
    paddingHorizontal: TEXT_INPUT_PADDING_HORIZONTAL,
    color: palette.inputLabelActive,
    fontFamily: Font.REGULAR,
    fontSize: 15,
    outlineColor: palette.focusOutline,
  },
  disabled: { color: palette.inputLabelDisabled },
  // With its default style, a browser draws the outline even if its width is 0.
  framed: { outlineStyle: 'solid', outlineWidth: 0 },
  // Puts the first line where the text of a single-line field is.
  framedLines: { paddingVertical: 13 },
}));
