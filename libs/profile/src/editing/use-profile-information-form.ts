import { useFormik } from 'formik';
import { useEffect, useEffectEvent, useState } from 'react';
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

/** The form in which somebody says who he is. */
export const useProfileInformationForm = ({ onCompleted, onError, profile }: Options) => {
  const initialValues: ProfileInformation = {
    [ProfileInformationField.NAME]: profile ? getFullName(profile) : '',
    [ProfileInformationField.USERNAME]: profile?.username ?? '',
    [ProfileInformationField.DESCRIPTION]: profile?.description ?? '',
  };
  const [name, setName] = useState({
    isUniq: profile?.username ? true : undefined,
    isValid: true,
  });
  const schema = useProfileInformationValidation({ ...name, username: profile?.username });

  const form = useFormik({
    enableReinitialize: true,
    initialValues: schema.cast(initialValues) as ProfileInformation,
    validationSchema: schema,
    async onSubmit(values) {
      try {
        await onCompleted(values);
      } catch (error) {
        onError?.(error);
      }
    },
  });

  useCheckUsername({
    username: form.values.username,
    onCompleted({ checkUsername }) {
      const { exists, same, valid } = checkUsername ?? {};
      setName({ isUniq: !same && !exists, isValid: Boolean(valid) });
    },
  });
  // Whatever is typed by now is judged by what the server has said.
  const judgeAgain = useEffectEvent(
    () => void form.validateField(ProfileInformationField.USERNAME),
  );
  // biome-ignore lint/correctness/useExhaustiveDependencies: the answer is the occasion.
  useEffect(() => judgeAgain(), [name]);

  const { dirty, errors, handleSubmit, isSubmitting, isValid, setFieldValue, values } = form;
  return {
    values,
    errors,
    initialValues,
    isValid,
    isSubmitting,
    dirty,
    handleSubmit: () => handleSubmit(),
    setFieldValue,
  };
};
