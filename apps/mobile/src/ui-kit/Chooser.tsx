import { Touchable } from '@korvane/ui-kit';
import { mergeRefs } from '@korvane/utils';
import { type ComponentProps, type ReactNode, type Ref, useRef } from 'react';
import type { HostInstance } from 'react-native';
import { useFormField } from './FormFields';
import { useField, useSpokenState } from './field-context';

type Props = Omit<ComponentProps<typeof Touchable>, 'ref'> & {
  /** The field's name, unless a frame around it has one. Only texts are read out. */
  label?: ReactNode;
  /** What has been chosen, or an invitation to do so. */
  text?: string;
  isEmpty: boolean;
  /** The form can't be sent without a choice; a frame around the field may say so, too. */
  required?: boolean;
  ref?: Ref<HostInstance>;
};

/** The part of a field that is pressed to choose its value elsewhere. */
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
  useFormField(ownRef, { disabled, isMissing: isRequired && isEmpty });
  return (
    <Touchable
      accessibilityRole="combobox"
      accessibilityState={{ disabled, expanded: false }}
      // Its role says what it does, but no longer reads out what stands in it.
      aria-label={[field?.label ?? label, text]
        .filter((part) => part && typeof part === 'string')
        .join(', ')}
      disabled={disabled}
      {...useSpokenState(isRequired)}
      {...props}
      ref={mergeRefs([ownRef, ref])}
    />
  );
};
