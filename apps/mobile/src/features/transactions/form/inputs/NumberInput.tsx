import { IS_WEB } from '@korvane/platform';
import { mergeRefs, replaceCommaToDot, replaceDotToComma, SeparatorType } from '@korvane/utils';
import { type ComponentProps, type ReactNode, useLayoutEffect, useRef } from 'react';
import type { TextInputInstance } from 'react-native';
import { InputWrapper, type InputWrapperProps } from '../../../../ui-kit/InputWrapper';
import { SmartlookSensitive } from '../../../../ui-kit/SmartlookSensitive';
import { ActionTextInput } from './ActionTextInput';

export type NumberInputProps = Omit<ComponentProps<typeof ActionTextInput>, 'value'> &
  Pick<InputWrapperProps, 'classes' | 'error' | 'errorProps' | 'label' | 'labelProps'> & {
    /** As it was typed, with either separator. */
    value?: string | number | null;
    separatorType?: SeparatorType;
    sensitive?: boolean;
    /** At the end of the field. */
    children?: ReactNode;
  };

const SHOW = {
  [SeparatorType.DOT]: replaceCommaToDot,
  [SeparatorType.COMMA]: replaceDotToComma,
};

/** Takes whatever is typed; whether that is a number is for the form to say. */
export const NumberInput = ({
  value,
  onChange,
  separatorType = SeparatorType.DOT,
  sensitive = false,
  inputRef,
  classes,
  error,
  errorProps,
  label,
  labelProps,
  children,
  ...props
}: NumberInputProps) => {
  const text = SHOW[separatorType](value ?? '');
  const { ref, setTyped } = useProposals(value);
  return (
    <InputWrapper
      classes={classes}
      error={error}
      errorProps={errorProps}
      label={label}
      labelProps={labelProps}
    >
      <SmartlookSensitive flex isSensitive={sensitive}>
        <ActionTextInput
          keyboardType="decimal-pad"
          {...props}
          inputRef={mergeRefs([ref, inputRef])}
          onChange={(typed, name) => {
            setTyped(typed);
            onChange(typed, name);
          }}
          selectTextOnFocus
          value={text}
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
    if (IS_WEB) (input as unknown as HTMLInputElement).select();
    else input.setSelection(0, String(value ?? '').length);
  }, [value]);
  return {
    ref,
    setTyped(text: string) {
      typed.current = text;
    },
  };
};
