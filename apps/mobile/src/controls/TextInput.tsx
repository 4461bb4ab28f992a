/*
 * Puts an `Input` into an `InputWrapper` with a label and an error, and hands the props it doesn't
 * use itself on to the `Input`.
 */
import type { ReactNode } from 'react';
import { Input, type InputProps } from './Input';
import { InputWrapper, type InputWrapperProps } from './InputWrapper';
import { SmartlookSensitive } from './SmartlookSensitive';

type Props = InputProps &
  Pick<InputWrapperProps, 'classes' | 'error' | 'errorProps' | 'label' | 'labelProps'> & {
    /**
     * Covers only the input, not the label, the error or `children`.
     */
    sensitive?: boolean;
    /** The form can be sent without it. */
    optional?: boolean;
    /** At the end of the field. */
    children?: ReactNode;
  };

/**
 * `disabled` stays in `props`, so it reaches the `Input` and also keeps a disabled field from
 * being marked as required.
 */
export const TextInput = ({
  classes,
  error,
  errorProps,
  label,
  labelProps,
  sensitive = false,
  optional = false,
  children,
  ...props
}: Props) => (
  <InputWrapper
    classes={classes}
    error={error}
    errorProps={errorProps}
    label={label}
    labelProps={labelProps}
    required={!optional && !props.disabled}
  >
    <SmartlookSensitive flex isSensitive={sensitive}>
      <Input {...props} />
    </SmartlookSensitive>
    {children}
  </InputWrapper>
);
