import {
  createContext,
  type ReactNode,
  type RefObject,
  useContext,
  useId,
  useLayoutEffect,
  useState,
} from 'react';
import type { HostInstance } from 'react-native';
import { useField } from './field-context';

type FormField = {
  control: RefObject<HostInstance | null>;
  disabled: boolean;
  hasError: boolean;
  /** Empty, though the form needs it. */
  isMissing: boolean;
};

/** Until then a form has judged what it holds, and the keyboard has closed. */
const JUDGEMENT_MS = 50;

const createForm = () => {
  const fields = new Map<string, FormField>();
  /** Somebody has tried to send the form, and is in none of its fields since. */
  let isSent = false;

  const goToFault = () => {
    const [fault] = [...fields.values()]
      .filter(({ hasError, isMissing }) => hasError || isMissing)
      .sort(byPlace);
    // While a form is being sent, none of its fields takes the focus.
    if (!isSent || !fault || fault.disabled) return;
    isSent = false;
    fault.control.current?.focus();
  };
  const goSoon = () => void setTimeout(goToFault, JUDGEMENT_MS);

  return {
    /** To be called with each attempt to send what was entered. */
    markSent() {
      isSent = true;
      goSoon();
    },
    markEntered() {
      isSent = false;
    },
    tell(id: string, field: FormField) {
      fields.set(id, field);
      // Some faults are found by the server alone.
      if (isSent && field.hasError) goSoon();
    },
    forget: (id: string) => void fields.delete(id),
  };
};

const byPlace = ({ control: { current: one } }: FormField, { control }: FormField) => {
  const isFirst =
    one && control.current && one.compareDocumentPosition(control.current) & FOLLOWING;
  return isFirst ? -1 : 1;
};

/** The DOM's own sign for "the other one comes later". */
const FOLLOWING = 4;

const FormContext = createContext<ReturnType<typeof createForm> | undefined>(undefined);

/** Around the fields of one form: what is wrong or missing gets the focus when the form is sent. */
export const FormFields = ({ children }: { children: ReactNode }) => {
  const [form] = useState(createForm);
  return <FormContext value={form}>{children}</FormContext>;
};

export const useForm = () => useContext(FormContext);

/** Makes a control one that its form can lead to. */
export const useFormField = (
  control: FormField['control'],
  { disabled, isMissing }: Pick<FormField, 'disabled' | 'isMissing'>,
) => {
  const form = useForm();
  const field = useField();
  const id = useId();
  useLayoutEffect(() => {
    const hasError = Boolean(field?.error);
    form?.tell(id, { control, disabled, hasError, isMissing });
  });
  useLayoutEffect(() => () => form?.forget(id), [form, id]);
  return form;
};
