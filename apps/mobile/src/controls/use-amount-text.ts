import { readDecimalMarks } from '@korvane/platform';
import { useTranslation } from '@korvane/translations';
import { type Nullish, readAmount, writeAmount } from '@korvane/utils';
import { useState } from 'react';
import type { InputProps } from './Input';

type Options = Pick<InputProps, 'onBlur' | 'onChange'> & {
  /** A plain number such as "1234.5", or the typed text if it is no number. */
  value: string | number | Nullish;
  /**
   * For a field that is saved while the user types: an unfinished text such as "1,000,0" isn't
   * reported, because it may become a million.
   */
  isSavedAtOnce?: boolean;
};

const UNFINISHED = /^[\d٠-٩۰-۹.,٫٬\s'’]+$/;

/**
 * The props of a number field. Users type the number as usual in their language, and the form gets
 * it as a plain text. When they leave the field, it shows the number as it was understood.
 */
export const useAmountText = ({ value, isSavedAtOnce, onBlur, onChange }: Options) => {
  const { i18n } = useTranslation();
  const [typed, setTyped] = useState<{ text: string; value: string }>();
  const plain = String(value ?? '');
  return {
    // The typed text is only shown while the form still has its value.
    value: typed?.value === plain ? typed.text : writeAmount(plain, i18n.language),
    onBlur(event: Parameters<NonNullable<typeof onBlur>>[0]) {
      setTyped(undefined);
      onBlur?.(event);
    },
    onChange(text: string, name: string) {
      const meant = readAmount(text, i18n.language, readDecimalMarks());
      const isUnfinished = isSavedAtOnce && meant === undefined && UNFINISHED.test(text);
      const reported = meant ?? (isUnfinished ? plain : text);
      setTyped({ text, value: reported });
      if (!isUnfinished) onChange(reported, name);
    },
  };
};
