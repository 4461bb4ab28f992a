import type { User } from '@korvane/auth';
import { type Named, useMyBaseProfile } from '@korvane/profile';
import { useCheckUsername, useUsernameFieldValidation } from '@korvane/profile/editing';
import { getProfileSmallAvatar } from '@korvane/thumbnails';
import { useForm } from '@korvane/utils';
import { useState } from 'react';
import { useUser } from '../../store/selectors/user';

export const UsernameFields = {
  USERNAME: 'username',
  FULL_NAME: 'full_name',
  AVATAR: 'avatar',
} as const;
type UsernameField = (typeof UsernameFields)[keyof typeof UsernameFields];

/** The avatar is a URI, or an empty text. */
export type UsernameValues = Record<UsernameField, string>;

const MIN_NAME_LENGTH = 3;

const getInitFullName = (user: Partial<Pick<User, 'first_name' | 'last_name'>> | null) =>
  [user?.first_name, user?.last_name].filter(Boolean).join(' ');

type Options = {
  /** The form stays in its submitting state until the promise settles. */
  onCompleted: (values: UsernameValues, initial: UsernameValues) => Promise<unknown>;
  onError: (error: unknown) => void;
};

/** The form with the username, the full name and the picture of a new member. */
export const useUsernameForm = ({ onCompleted, onError }: Options) => {
  const profile = useMyBaseProfile();
  const user = useUser();
  const [initialValues] = useState<UsernameValues>(() => ({
    username: profile?.username ?? '',
    full_name: getInitFullName(user),
    avatar: getProfileSmallAvatar(profile?.thumbnail),
  }));
  const form = useForm<UsernameValues, unknown>({
    initialValues,
    onSubmit: (submitted) => onCompleted(submitted, initialValues),
  });
  const { isSubmitting, touched, values } = form;

  const { isUniq, isValid, checkAgain } = useUsernameVerdict(values.username, profile);
  const errors = {
    username: useUsernameFault(values.username, { isUniq, isValid }),
    full_name: getFullNameFault(values.full_name),
  };
  const canSubmit = isUniq !== undefined && !errors.username && !errors.full_name;

  return {
    values,
    errors: {
      username: touched.username ? errors.username : undefined,
      full_name: touched.full_name ? errors.full_name : undefined,
    },
    canSubmit,
    isSubmitting,
    handleChange(value: string, field: UsernameField) {
      form.setFieldTouched(field);
      form.setFieldValue(field, value);
    },
    handleSubmit() {
      form.setFieldTouched(UsernameFields.USERNAME);
      form.setFieldTouched(UsernameFields.FULL_NAME);
      if (!canSubmit) return;
      form.submitForm().catch((error: unknown) => {
        // Another member may have taken the username since it was checked.
        checkAgain();
        onError(error);
      });
    },
  };
};

/** The server's check of the current username. `isUniq` is undefined until it is known. */
const useUsernameVerdict = (username: string, profile: Named | undefined) => {
  const { name, uniq, valid, error, refetch } = useCheckUsername({ username });
  const typed = username.trim();
  const checkAgain = () => void refetch();
  // The member's own username is always allowed. If the check fails, the server decides when the
  // form is saved.
  const isDecided = typed === profile?.username || (name === typed && Boolean(error));
  if (isDecided) return { isUniq: true, isValid: true, checkAgain };
  if (name !== typed) return { isUniq: undefined, isValid: true, checkAgain };
  return { isUniq: uniq, isValid: valid ?? true, checkAgain };
};

/** The username's error message. Until it was checked, the username counts as available. */
const useUsernameFault = (
  username: string,
  { isUniq = true, isValid }: { isUniq?: boolean; isValid: boolean },
) => useUsernameFieldValidation({ isUniq, isValid, username: undefined })(username);

const getFullNameFault = (name: string) => {
  const { length } = name.trim();
  if (length === 0) return 'validations:required';
  return length < MIN_NAME_LENGTH ? 'validations:name_too_short' : undefined;
};
