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
  /** Saves the values. The form counts as submitting until its promise settles. */
  onCompleted: (values: ProfileInformation, stored: ProfileInformation) => unknown;
  onError?: (error: unknown) => void;
}

/** The form with a member's full name, username and description. */
export const useProfileInformationForm = ({ onCompleted, onError, profile }: Options) => {
  const initialValues: ProfileInformation = {
    [ProfileInformationField.NAME]: profile ? getFullName(profile) : '',
    [ProfileInformationField.USERNAME]: profile?.username ?? '',
    [ProfileInformationField.DESCRIPTION]: profile?.description ?? '',
  };
  const stored: ProfileInformation = {
    ...initialValues,
    name: initialValues.name.trim(),
    username: initialValues.username.trim(),
  };
  /** The server's last answer, and the username that it is about. */
  const [usernameCheck, setUsernameCheck] = useState({ about: '', isUniq: true, isValid: true });
  const rules = useProfileInformationValidation({ ...usernameCheck, username: profile?.username });

  const sent = useRef<ProfileInformation>(undefined);
  const form = useForm({
    initialValues: stored,
    rules,
    async onSubmit(values: ProfileInformation) {
      sent.current = values;
      try {
        await onCompleted(values, stored);
      } catch (error) {
        // Another device may have changed the profile, which is then loaded again.
        sent.current = undefined;
        onError?.(error);
      }
    },
  });

  // When the profile changes, the form starts again from it. Typed text that isn't stored stays: the
  // server has refused it, or the user typed it after the form was sent.
  const before = useRef(stored);
  const keepTyped = useEffectEvent(() => {
    const typed = pickBy(form.values, (value, key) => {
      const field = key as ProfileInformationField;
      const isSaved = stored[field] !== before.current[field];
      return value !== ((isSaved && sent.current) || before.current)[field];
    });
    before.current = stored;
    sent.current = undefined;
    form.resetForm(stored, typed);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs when the profile changes.
  useEffect(() => keepTyped(), [stored.name, stored.username, stored.description]);

  useCheckUsername({
    username: form.values.username,
    onCompleted({ checkUsername }, about) {
      const { exists, same, valid } = checkUsername ?? {};
      setUsernameCheck({ about, isUniq: !same && !exists, isValid: Boolean(valid) });
    },
  });
  const validateUsername = useEffectEvent(() => {
    if (usernameCheck.about) form.validateField(ProfileInformationField.USERNAME);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs when the server has answered.
  useEffect(() => validateUsername(), [usernameCheck]);

  const { errors, isChanged, isSubmitting, isValid, values } = form;
  return {
    values,
    errors,
    initialValues,
    isValid,
    isSubmitting,
    dirty: isChanged,
    handleSubmit: () => void form.submitForm(),
    setFieldValue(field: ProfileInformationField, value: string, shouldValidate?: boolean) {
      // The error was about the previous username.
      if (field === ProfileInformationField.USERNAME) form.setFieldError(field, undefined);
      form.setFieldValue(field, value, shouldValidate);
    },
  };
};
