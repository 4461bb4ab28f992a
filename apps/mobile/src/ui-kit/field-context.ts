import { IS_WEB } from '@korvane/platform';
import { useTranslation } from '@korvane/translations';
import { createContext, useContext } from 'react';
import type { AccessibilityProps } from 'react-native';

/** What the frame of a field tells the control inside of it, so that both are read out as one. */
type Field = {
  label?: string;
  labelId?: string;
  error?: string;
  errorId?: string;
  /** The form can't be sent while this is empty. */
  isRequired: boolean;
  setFocused(isFocused: boolean): void;
};

export const FieldContext = createContext<Field | undefined>(undefined);

export const useField = () => useContext(FieldContext);

/** What a control says besides its name: what is wrong with it, or that it has to be filled. */
export const useSpokenState = (isRequired: boolean) => {
  const { t } = useTranslation();
  const { error, errorId } = useField() ?? {};
  return {
    'aria-describedby': errorId,
    'aria-invalid': Boolean(error),
    'aria-required': isRequired,
    // Devices know none of these, and read a hint instead.
    ...(!IS_WEB && {
      accessibilityHint: error ?? (isRequired ? t('validations:required') : undefined),
    }),
  } as AccessibilityProps;
};
