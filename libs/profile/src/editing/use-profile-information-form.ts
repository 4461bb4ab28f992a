import { useForm } from '@korvane/utils';
import { pickBy } from 'es-toolkit/object';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { getFullName, type Named } from '../names';
import { ProfileInformationField } from '../vocabulary';
import { useProfileInformationValidation } from './form-rules';
import { useCheckUsername } from './use-check-username';

export type ProfileInformation = Record<ProfileInformationField, string>;

interface Options {
  profile: (Named & { description?: string | null }) | null | undefined;
  /** The form waits for it. */
  onCompleted: (values: ProfileInformation, stored: ProfileInformation) => unknown;
  onError?: (error: unknown) => void;
}

/** The form in which somebody says who they are. */
export const useProfileInformationForm = ({ onCompleted, onError, profile }: Options) => {
  const stored: ProfileInformation = {
    [ProfileInformationField.NAME]: profile ? getFullName(profile).trim() : '',
    [ProfileInformationField.USERNAME]: profile?.username?.trim() ?? '',
    [ProfileInformationField.DESCRIPTION]: profile?.description ?? '',
  };
  /** What the server has said, and of which name. */
  const [name, setName] = useState({ about: '', isUniq: true, isValid: true });
  const rules = useProfileInformationValidation({ ...name, username: profile?.username });

  const sent = useRef<ProfileInformation>(undefined);
  const form = useForm({
    initialValues: stored,
    rules,
    async onSubmit(values: ProfileInformation) {
      sent.current = values;
      try {
        await onCompleted(values, stored);
      } catch (error) {
        onError?.(error);
      }
    },
  });

  // A change of the profile begins the form anew. What was typed and isn't stored, because it was
  // refused or came after the rest was sent, stays.
  const before = useRef(stored);
  const keepTyped = useEffectEvent(() => {
    const isKept = (field: ProfileInformationField) => {
      const value = form.values[field];
      const isStored = stored[field] !== before.current[field] && value === sent.current?.[field];
      return value !== before.current[field] && !isStored;
    };
    const typed = pickBy(form.values, (_, field) => isKept(field as ProfileInformationField));
    before.current = stored;
    form.resetForm(stored, { ...stored, ...typed });
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: a change of the profile is the occasion.
  useEffect(() => keepTyped(), [stored.name, stored.username, stored.description]);

  useCheckUsername({
    username: form.values.username,
    onCompleted({ checkUsername }, about) {
      const { exists, same, valid } = checkUsername ?? {};
      setName({ about, isUniq: !same && !exists, isValid: Boolean(valid) });
    },
  });
  // Whatever is typed by now is judged by what the server has said.
  const judgeAgain = useEffectEvent(() => form.validateField(ProfileInformationField.USERNAME));
  // biome-ignore lint/correctness/useExhaustiveDependencies: the answer is the occasion.
  useEffect(() => judgeAgain(), [name]);

  const { errors, isChanged, isSubmitting, isValid, values } = form;
  return {
    values,
    errors,
    initialValues: stored,
    isValid,
    isSubmitting,
    dirty: isChanged,
    handleSubmit: () => void form.submitForm(),
    setFieldValue(field: ProfileInformationField, value: string, shouldValidate?: boolean) {
      // What was wrong with another name is no news.
      if (field === ProfileInformationField.USERNAME) form.setFieldError(field, undefined);
      form.setFieldValue(field, value, shouldValidate);
    },
  };
};
