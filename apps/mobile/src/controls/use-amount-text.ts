import { readDecimalMarks } from '@korvane/platform';
import { useTranslation } from '@korvane/translations';
import { type Nullish, readAmount, writeAmount } from '@korvane/utils';
import { useState } from 'react';
import type { InputProps } from './Input';

type Options = Pick<InputProps, 'onBlur' | 'onChange'> & {
  /** A plain number such as "1234.5", or the typed text if it is no number. */
  value: string | number | Nullish;
  /**
   * For a field that is saved while the user types: a text that isn't an amount stays in the field
   * until the user leaves it, but isn't reported. "1,000,0" may become a million.
   */
  isSavedAtOnce?: boolean;
  /** The signs that may stand before or after the amount, such as "EUR €". */
  unit?: string;
};

/** Includes the point of an abbreviation, so that "kr.100" isn't read as 0.1. */
const SIGN = /[^\d٠-٩۰-۹.,٫٬\s'’]+\.?/;

/**
 * The props of a number field. Users type the number as usual in their language, and the form gets
 * it as a plain text. When they leave the field, it shows the number as it was understood.
 */
export const useAmountText = ({ value, isSavedAtOnce, unit = '', onBlur, onChange }: Options) => {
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
      const meant = readAmount(withoutSign(text, unit), i18n.language, readDecimalMarks());
      const isKept = isSavedAtOnce && meant === undefined;
      const reported = meant ?? (isKept ? plain : text);
      setTyped({ text, value: reported });
      if (!isKept) onChange(reported, name);
    },
  };
};

/** Only removes a sign of this unit: 5 dollars aren't 5 euros. */
const withoutSign = (text: string, unit: string) => {
  const sign = SIGN.exec(text)?.[0];
  if (!sign || !unit.includes(sign)) return text;
  const [amount = text, ...others] = text.split(sign).filter((part) => part.trim());
  return others.length === 0 ? amount : text;
};
