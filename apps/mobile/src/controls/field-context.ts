import { IS_WEB } from '@korvane/platform';
import { useTranslation } from '@korvane/translations';
import { createContext, useContext } from 'react';
import type { AccessibilityProps } from 'react-native';

/** What an `InputWrapper` tells the control inside, so that screen readers read both as one. */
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

/** Accessibility props that say whether a field has an error, is required, or still missing. */
export const useSpokenState = (isRequired: boolean, isMissing: boolean) => {
  const { t } = useTranslation();
  const { error, errorId } = useField() ?? {};
  return {
    'aria-describedby': errorId,
    'aria-invalid': Boolean(error),
    'aria-required': isRequired,
    // Phones don't support these, so they get a hint instead.
    ...(!IS_WEB && {
      accessibilityHint: error ?? (isMissing ? t('validations:required') : undefined),
    }),
  } as AccessibilityProps;
};
