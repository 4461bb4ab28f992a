import { IS_WEB } from '@korvane/platform';
import { toElement } from '@korvane/ui-kit';
import { mergeRefs } from '@korvane/utils';
import { type ComponentProps, type ReactNode, useLayoutEffect, useRef } from 'react';
import type { TextInputInstance } from 'react-native';
import { InputWrapper, type InputWrapperProps } from '../../../../ui-kit/InputWrapper';
import { SmartlookSensitive } from '../../../../ui-kit/SmartlookSensitive';
import { useAmountText } from '../../../../ui-kit/use-amount-text';
import { ActionTextInput } from './ActionTextInput';

export type NumberInputProps = Omit<ComponentProps<typeof ActionTextInput>, 'value'> &
  Pick<InputWrapperProps, 'classes' | 'error' | 'errorProps' | 'label' | 'labelProps'> & {
    /** A plain text, "1234.5"; or what was typed, if that is no number. */
    value?: string | number | null;
    sensitive?: boolean;
    /** The form can be sent without it. */
    optional?: boolean;
    /** At the end of the field. */
    children?: ReactNode;
  };

/** Takes whatever is typed; whether that is a number is for the form to say. */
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
 * A number that arrives while the cursor is in the field gives way to what is typed next; otherwise
 * the two would become one number.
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
