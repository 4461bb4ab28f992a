import { IS_IOS } from '@korvane/platform';
import {
  createContext,
  type ReactNode,
  type RefObject,
  useContext,
  useId,
  useLayoutEffect,
  useState,
} from 'react';
import { AccessibilityInfo, type HostInstance } from 'react-native';
import { useField } from './field-context';

type FormField = {
  control: RefObject<HostInstance | null>;
  disabled: boolean;
  error?: string;
  /** Required, but empty. */
  isMissing: boolean;
};

/** After this time, the form has been validated and the keyboard has closed. */
const VALIDATION_MS = 50;

/** After this time, VoiceOver has begun to read the field with the focus. */
const READING_MS = 500;

const createForm = () => {
  const fields = new Map<string, FormField>();
  /** The user has tried to send the form, and hasn't entered a field since then. */
  let isSent = false;
  let announcement: ReturnType<typeof setTimeout> | undefined;

  const findFirst = (isFault: (field: FormField) => unknown) =>
    [...fields.values()].filter(isFault).sort(byPlace)[0];
  const announceSoon = () => {
    clearTimeout(announcement);
    announcement = setTimeout(() => {
      const error = findFirst((field) => field.error)?.error;
      if (error) AccessibilityInfo.announceForAccessibilityWithOptions(error, { queue: true });
    }, READING_MS);
  };

  const focusFirstFault = () => {
    const fault = findFirst(({ error, isMissing }) => error || isMissing);
    // While a form is being sent, its fields are disabled and can't take the focus.
    if (!isSent || !fault || fault.disabled) return;
    isSent = false;
    fault.control.current?.focus();
    if (IS_IOS) announceSoon();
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
      const isNew = field.error !== fields.get(id)?.error;
      fields.set(id, field);
      // Some errors come later, from the server.
      if (isSent && field.error) focusSoon();
      // iOS has no live regions, with which other systems announce errors.
      if (IS_IOS && isNew && field.error) announceSoon();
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
  const error = useField()?.error;
  const id = useId();
  useLayoutEffect(() => {
    form?.register(id, { control, disabled, error, isMissing });
  });
  useLayoutEffect(() => () => form?.unregister(id), [form, id]);
  return form;
};
