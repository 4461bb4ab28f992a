import { useFormik } from 'formik';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { getFullName, type Named } from '../names';
import { ProfileInformationField } from '../vocabulary';
import { useProfileInformationValidation } from './form-rules';
import { useCheckUsername } from './use-check-username';

export type ProfileInformation = Record<ProfileInformationField, string>;

interface Options {
  profile: (Named & { description?: string | null }) | null | undefined;
  /** The form waits for it. */
  onCompleted: (values: ProfileInformation) => unknown;
  onError?: (error: unknown) => void;
}

/** The form in which somebody says who they are. */
export const useProfileInformationForm = ({ onCompleted, onError, profile }: Options) => {
  const initialValues: ProfileInformation = {
    [ProfileInformationField.NAME]: profile ? getFullName(profile) : '',
    [ProfileInformationField.USERNAME]: profile?.username ?? '',
    [ProfileInformationField.DESCRIPTION]: profile?.description ?? '',
  };
  /** What the server has said, and of which name. */
  const [name, setName] = useState({ about: '', isUniq: true, isValid: true });
  const schema = useProfileInformationValidation({ ...name, username: profile?.username });

  const refused = useRef<ProfileInformation>(undefined);
  const form = useFormik({
    enableReinitialize: true,
    initialValues: schema.cast(initialValues) as ProfileInformation,
    validationSchema: schema,
    async onSubmit(values) {
      refused.current = undefined;
      try {
        await onCompleted(values);
      } catch (error) {
        refused.current = values;
        onError?.(error);
      }
    },
  });

  // Part of what was refused may be stored, which begins the form anew. The rest stays as it was typed.
  const keepTyped = useEffectEvent(() => {
    if (refused.current) void form.setValues(refused.current);
    refused.current = undefined;
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: a change of the profile is the occasion.
  useEffect(
    () => keepTyped(),
    [initialValues.name, initialValues.username, initialValues.description],
  );

  useCheckUsername({
    username: form.values.username,
    onCompleted({ checkUsername }, about) {
      const { exists, same, valid } = checkUsername ?? {};
      setName({ about, isUniq: !same && !exists, isValid: Boolean(valid) });
    },
  });
  // Whatever is typed by now is judged by what the server has said.
  const judgeAgain = useEffectEvent(
    () => void form.validateField(ProfileInformationField.USERNAME),
  );
  // biome-ignore lint/correctness/useExhaustiveDependencies: the answer is the occasion.
  useEffect(() => judgeAgain(), [name]);

  const { dirty, errors, handleSubmit, isSubmitting, isValid, values } = form;
  const { setFieldError, setFieldValue } = form;
  return {
    values,
    errors,
    initialValues,
    isValid,
    isSubmitting,
    dirty,
    handleSubmit: () => handleSubmit(),
    setFieldValue(field: ProfileInformationField, value: string, shouldValidate?: boolean) {
      // What was wrong with another name is no news.
      if (field === ProfileInformationField.USERNAME) setFieldError(field, undefined);
      return setFieldValue(field, value, shouldValidate);
    },
  };
};
