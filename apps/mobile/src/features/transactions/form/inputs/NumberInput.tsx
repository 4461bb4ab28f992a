import { IS_WEB } from '@korvane/platform';
import { toElement } from '@korvane/ui-kit';
import { mergeRefs } from '@korvane/utils';
import { type ComponentProps, type ReactNode, useLayoutEffect, useRef } from 'react';
import type { TextInputInstance } from 'react-native';
import { InputWrapper, type InputWrapperProps } from '../../../../controls/InputWrapper';
import { SmartlookSensitive } from '../../../../controls/SmartlookSensitive';
import { useAmountText } from '../../../../controls/use-amount-text';
import { ActionTextInput } from './ActionTextInput';

export type NumberInputProps = Omit<ComponentProps<typeof ActionTextInput>, 'value'> &
  Pick<InputWrapperProps, 'classes' | 'error' | 'errorProps' | 'label' | 'labelProps'> & {
    /** A plain number, "1234.5", or the typed text if it isn't a number. */
    value?: string | number | null;
    sensitive?: boolean;
    /** Whether the field may stay empty. */
    optional?: boolean;
    /** Shown at the end of the field. */
    children?: ReactNode;
  };

/** Accepts any text. The form's rules check whether it is a number. */
export const NumberInput = ({
  value,
  onBlur,
  onChange,
  sensitive = false,
  optional = false,
  inputRef,
  classes,
  error,
  errorProps,
  label,
  labelProps,
  children,
  ...props
}: NumberInputProps) => {
  const { ref, setTyped } = useProposals(value);
  const field = useAmountText({
    value,
    onBlur,
    onChange(amount, name) {
      setTyped(amount);
      onChange(amount, name);
    },
  });
  return (
    <InputWrapper
      classes={classes}
      error={error}
      errorProps={errorProps}
      label={label}
      labelProps={labelProps}
      required={!optional}
    >
      <SmartlookSensitive flex isSensitive={sensitive}>
        <ActionTextInput
          keyboardType="decimal-pad"
          {...props}
          {...field}
          inputRef={mergeRefs([ref, inputRef])}
          selectTextOnFocus
        />
      </SmartlookSensitive>
      {children}
    </InputWrapper>
  );
};

/**
 * Selects a value that is set while the field has the focus, so that the next key replaces it
 * instead of adding digits to it.
 */
const useProposals = (value: NumberInputProps['value']) => {
  const ref = useRef<TextInputInstance>(null);
  const typed = useRef<NumberInputProps['value']>(value);
  useLayoutEffect(() => {
    const input = ref.current;
    if (value === typed.current || !input?.isFocused()) return;
    if (IS_WEB) toElement<HTMLInputElement>(input)?.select();
    else input.setSelection(0, String(value ?? '').length);
  }, [value]);
  return {
    ref,
    setTyped(text: string) {
      typed.current = text;
    },
  };
};
