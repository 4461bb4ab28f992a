import { useTranslation } from '@korvane/translations';
import { Toast } from '@korvane/utils';
import { createRef, type RefObject, useEffect, useState } from 'react';
import { PhonePinTanFormErrorCode } from '../codes';

type Code = PhonePinTanFormErrorCode | undefined;

type Options = {
  submitForm(code: string): Promise<Code>;
  /** Requests another code. The next one can be requested after `timeout` seconds. */
  requestTan(): Promise<{ errorCode: Code; timeout: number }>;
  /** The number of characters of a code. */
  length: number;
  /** Seconds until a new code can be requested. */
  timeout: number;
  analytics: { failed(code: string): void };
};

interface TanField {
  key: string;
  ref: RefObject<HTMLInputElement | null>;
  onChange(text: string): void;
  onKeyDown(event: { key: string; preventDefault?(): void }): void;
  onPaste(event: {
    clipboardData: { getData(format: string): string };
    preventDefault(): void;
  }): void;
}

/** A new key restarts the countdown, even from the same number. */
type Countdown = { key: string; count: number };

const COUNTDOWN_AFTER_TOO_MANY_S = 300;

export const getNextIndex = (index: number, length: number) =>
  length === 0 ? 0 : Math.min(index + 1, length - 1);
export const getPrevIndex = (index: number) => Math.max(0, index - 1);

/** The state of a form for a code, with one field for each character. */
export const useTanForm = ({ submitForm, requestTan, length, timeout, analytics }: Options) => {
  const { t } = useTranslation();
  const [values, setValues] = useState(() => Array<string>(length).fill(''));
  const [countdown, setCountdown] = useState<Countdown>({ key: 'initial', count: timeout });
  const [loading, setLoading] = useState(false);
  const fields = useFields(length, setValues);
  const code = values.join('');

  const restart = (count: number) => setCountdown({ key: createKey(), count });

  const report = (error: Code) => {
    analytics.failed(String(error));
    if (error === PhonePinTanFormErrorCode.TOO_MANY_LOGINS) {
      restart(COUNTDOWN_AFTER_TOO_MANY_S);
      Toast.error({ text: t('portfolio_import:import_via_api_auth_too_many_requests') });
    } else if (error === PhonePinTanFormErrorCode.INVALID_TAN) {
      Toast.error({ text: t('portfolio_import:import_via_api_tan_error') });
    } else Toast.error();
  };

  return {
    fields,
    values,
    timeout: countdown,
    valid: code.length === length,
    loading,
    async requestTan() {
      const { errorCode, timeout: count } = await requestTan();
      if (errorCode === PhonePinTanFormErrorCode.NO_ERROR) restart(count);
      else report(errorCode);
    },
    async submit() {
      setLoading(true);
      const error = await submitForm(code);
      if (error !== PhonePinTanFormErrorCode.NO_ERROR) report(error);
      setLoading(false);
    },
  };
};

type SetValues = (change: (values: string[]) => string[]) => void;

/** Creates the fields only once, so that the focus isn't lost while the user types. */
const useFields = (length: number, setValues: SetValues) => {
  const [built, setBuilt] = useState(() => ({ length, fields: createFields(length, setValues) }));
  if (built.length !== length) {
    setBuilt({ length, fields: createFields(length, setValues) });
  }
  const { fields } = built;
  useEffect(() => fields[0]?.ref.current?.focus(), [fields]);
  return fields;
};

const createFields = (length: number, setValues: SetValues): TanField[] => {
  const focus = (index: number) => fields[index]?.ref.current?.focus();
  const setValue = (index: number, text: string) => {
    if (index >= length) return;
    setValues((values) => replaceAt(values, index, text));
    focus(text ? getNextIndex(index, length) : getPrevIndex(index));
  };

  const fields = Array.from({ length }, (_, index): TanField => {
    const ref = createRef<HTMLInputElement>();
    return {
      key: createKey(),
      ref,
      onChange: (text) => setValue(index, text),
      onKeyDown(event) {
        const isDeleting = event.key === 'Backspace' || event.key === 'Delete';
        if (!isDeleting || ref.current?.value) return;
        // Otherwise the browser would also delete a character in the newly focused field.
        event.preventDefault?.();
        const previous = getPrevIndex(index);
        setValues((values) => replaceAt(values, previous, ''));
        focus(previous);
      },
      onPaste(event) {
        event.preventDefault();
        const pasted = Array.from(event.clipboardData.getData('Text').replace(/\s/g, ''));
        setValues((values) =>
          values.map((value, place) => (place < index ? value : (pasted[place - index] ?? ''))),
        );
        focus(getNextIndex(pasted.length - 1, length));
      },
    };
  });
  return fields;
};

const replaceAt = (values: string[], index: number, text: string) =>
  values.map((value, place) => (place === index ? text : value));

/**
 * Doesn't use `crypto.randomUUID`: browsers have it only on HTTPS pages, and phones open the
 * development server without HTTPS.
 */
const createKey = () => Math.random().toString(36).slice(2);
