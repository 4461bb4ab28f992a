import { IS_WEB } from '@korvane/platform';
import { createDynamicStyles, Font, useTheme } from '@korvane/ui-kit';
import { mergeRefs } from '@korvane/utils';
import { type ComponentType, type Ref, useEffect, useRef } from 'react';
import {
  type KeyboardTypeOptions,
  TextInput,
  type TextInputInstance,
  type TextInputProps,
} from 'react-native';
import { useFormField } from './FormFields';
import { useField, useSpokenState } from './field-context';
import { selectOnFocus } from './select-text';

export const TEXT_INPUT_PADDING_HORIZONTAL = 16;

export type InputProps = Omit<TextInputProps, 'onChange' | 'onChangeText'> & {
  /** The text comes first, then the name, so that one handler serves a whole form. */
  onChange(text: string, name: string): void;
  name?: string;
  disabled?: boolean;
  type?: KeyboardTypeOptions;
  component?: ComponentType<TextInputProps & { ref?: Ref<TextInputInstance> }>;
  ref?: Ref<TextInputInstance>;
  inputRef?: Ref<TextInputInstance>;
};

/** What helps with the texts that a keyboard is made for, and lets the device fill them in. */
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
  const isRequired = Boolean(field?.isRequired);
  const isMissing = isRequired && props.value === '';
  const form = useFormField(focusRef, { disabled, isMissing });
  const isLast = props.enterKeyHint !== 'next' && props.returnKeyType !== 'next';
  const handleFocus: TextInputProps['onFocus'] = (event) => {
    form?.markEntered();
    field?.setFocused(true);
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
      // Without a label, the placeholder has to do.
      aria-label={field?.label || props.placeholder}
      aria-labelledby={field?.labelId}
      {...useSpokenState(isRequired)}
      {...props}
      {...(IS_WEB && !multiline && { blurOnSubmit: !props.submitBehavior && hasTouchKeyboard() })}
      multiline={multiline}
      onBlur={(event) => {
        field?.setFocused(false);
        onBlur?.(event);
      }}
      onChangeText={(text) => onChange(text, name)}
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
        // The frame shows the focus.
        field && styles.framed,
        field && multiline && styles.framedLines,
        style,
        { textAlignVertical: multiline ? 'top' : 'center' },
      ]}
    />
  );
};

/**
 * react-native-web 0.21 ignores `submitBehavior` and takes the focus from a field at Enter. That closes
 * the keyboard of a phone; with any other, the next letter would be typed in vain.
 */
const hasTouchKeyboard = () => matchMedia('(pointer: coarse)').matches;

/** A moment later than asked for: a screen that is still sliding in would lose the focus. */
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
    // A browser wants room for twenty letters, and would push aside what follows.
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
  // A browser draws its own kind of outline however thin it is.
  framed: { outlineStyle: 'solid', outlineWidth: 0 },
  // The first line stands where a single one would.
  framedLines: { paddingVertical: 13 },
}));
