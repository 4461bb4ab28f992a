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
  /** Required, but empty. */
  isMissing: boolean;
};

/** After this time, the form has been validated and the keyboard has closed. */
const VALIDATION_MS = 50;

const createForm = () => {
  const fields = new Map<string, FormField>();
  /** The user has tried to send the form, and hasn't entered a field since then. */
  let isSent = false;

  const focusFirstFault = () => {
    const [fault] = [...fields.values()]
      .filter(({ hasError, isMissing }) => hasError || isMissing)
      .sort(byPlace);
    // While a form is being sent, its fields are disabled and can't take the focus.
    if (!isSent || !fault || fault.disabled) return;
    isSent = false;
    fault.control.current?.focus();
  };
  const focusSoon = () => void setTimeout(focusFirstFault, VALIDATION_MS);

  return {
    /** Call it each time the user tries to send the form. */
    markSent() {
      isSent = true;
      focusSoon();
    },
    markEntered() {
      isSent = false;
    },
    register(id: string, field: FormField) {
      fields.set(id, field);
      // Some errors come later, from the server.
      if (isSent && field.hasError) focusSoon();
    },
    unregister: (id: string) => void fields.delete(id),
  };
};

const byPlace = ({ control: { current: ownControl } }: FormField, { control }: FormField) => {
  const isFirst =
    ownControl &&
    control.current &&
    ownControl.compareDocumentPosition(control.current) & FOLLOWING;
  return isFirst ? -1 : 1;
};

/** The value of `Node.DOCUMENT_POSITION_FOLLOWING`, which phones don't define. */
const FOLLOWING = 4;

const FormContext = createContext<ReturnType<typeof createForm> | undefined>(undefined);

/**
 * Wraps the fields of a form. When the form is sent, the first invalid or missing field gets the
 * focus.
 */
export const FormFields = ({ children }: { children: ReactNode }) => {
  const [form] = useState(createForm);
  return <FormContext value={form}>{children}</FormContext>;
};

export const useEnclosingForm = () => useContext(FormContext);

/** Registers a control with its form, so that the form can focus it. */
export const useFormField = (
  control: FormField['control'],
  { disabled, isMissing }: Pick<FormField, 'disabled' | 'isMissing'>,
) => {
  const form = useEnclosingForm();
  const field = useField();
  const id = useId();
  useLayoutEffect(() => {
    const hasError = Boolean(field?.error);
    form?.register(id, { control, disabled, hasError, isMissing });
  });
  useLayoutEffect(() => () => form?.unregister(id), [form, id]);
  return form;
};
