import { Touchable } from '@korvane/ui-kit';
import { mergeRefs } from '@korvane/utils';
import { type ComponentProps, type ReactNode, type Ref, useRef } from 'react';
import type { HostInstance } from 'react-native';
import { useFormField } from './FormFields';
import { useField, useSpokenState } from './field-context';

type Props = Omit<ComponentProps<typeof Touchable>, 'ref'> & {
  /**
   * The name of the field, if it has no `InputWrapper` with a label. Only read out if it is a text.
   */
  label?: ReactNode;
  /** The chosen value, or a placeholder. */
  text?: string;
  isEmpty: boolean;
  /** The form can't be sent without a choice. An `InputWrapper` can say so as well. */
  required?: boolean;
  ref?: Ref<HostInstance>;
};

/** The part of a field that opens a picker when pressed. */
export const Chooser = ({
  label,
  text,
  isEmpty,
  required = false,
  disabled = false,
  ref,
  ...props
}: Props) => {
  const field = useField();
  const ownRef = useRef<HostInstance>(null);
  const isRequired = required || Boolean(field?.isRequired);
  const isMissing = isRequired && isEmpty;
  useFormField(ownRef, { disabled, isMissing });
  return (
    <Touchable
      accessibilityRole="combobox"
      accessibilityState={{ disabled, expanded: false }}
      // Screen readers don't read the text inside a combobox, so the label contains it.
      aria-label={[field?.label ?? label, text]
        .filter((part) => part && typeof part === 'string')
        .join(', ')}
      disabled={disabled}
      {...useSpokenState(isRequired, isMissing)}
      {...props}
      ref={mergeRefs([ownRef, ref])}
    />
  );
};
