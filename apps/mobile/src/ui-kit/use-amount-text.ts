import { useTranslation } from '@korvane/translations';
import { type Nullish, readAmount, writeAmount } from '@korvane/utils';
import { useState } from 'react';
import type { InputProps } from './Input';

type Options = Pick<InputProps, 'onBlur' | 'onChange'> & {
  /** A plain text, "1234.5"; or what was typed, if that is no number. */
  value: string | number | Nullish;
  /** Whoever saves while people type hears nothing of "1,000,0", which may become a million. */
  isSavedAtOnce?: boolean;
};

const UNFINISHED = /^[\d.,\s'’]+$/;

/**
 * For a field with a number: people type it in their own way, and the form hears what that means. Once
 * they leave the field, it shows what was understood.
 */
export const useAmountText = ({ value, isSavedAtOnce, onBlur, onChange }: Options) => {
  const { i18n } = useTranslation();
  const [typed, setTyped] = useState<{ text: string; value: string }>();
  const plain = String(value ?? '');
  return {
    // What the form has refused or replaced is gone.
    value: typed?.value === plain ? typed.text : writeAmount(plain, i18n.language),
    onBlur(event: Parameters<NonNullable<typeof onBlur>>[0]) {
      setTyped(undefined);
      onBlur?.(event);
    },
    onChange(text: string, name: string) {
      const meant = readAmount(text, i18n.language);
      const isAwaited = isSavedAtOnce && meant === undefined && UNFINISHED.test(text);
      const told = meant ?? (isAwaited ? plain : text);
      setTyped({ text, value: told });
      if (!isAwaited) onChange(told, name);
    },
  };
};
