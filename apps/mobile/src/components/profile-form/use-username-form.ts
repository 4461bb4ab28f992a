import type { User } from '@korvane/auth';
import { type Named, useMyBaseProfile } from '@korvane/profile';
import { useCheckUsername, useUsernameFieldValidation } from '@korvane/profile/editing';
import { getProfileSmallAvatar } from '@korvane/thumbnails';
import { type FormErrors, useForm } from '@korvane/utils';
import { useState } from 'react';
import { useUser } from '../../store/selectors/user';

export const UsernameFields = {
  USERNAME: 'username',
  FULL_NAME: 'full_name',
  AVATAR: 'avatar',
} as const;
type UsernameField = (typeof UsernameFields)[keyof typeof UsernameFields];

/** The picture is an address; the empty text stands for none. */
export type UsernameValues = Record<UsernameField, string>;

const SHORTEST_NAME = 3;
/** Keeps the form from being submitted; the errors that are shown are worked out below. */
const UNDECIDED = 'undecided';

const getInitFullName = (user: Partial<Pick<User, 'first_name' | 'last_name'>> | null) =>
  [user?.first_name, user?.last_name].filter(Boolean).join(' ');

type Options = {
  /** The form waits for it. */
  onCompleted: (values: UsernameValues, initial: UsernameValues) => Promise<unknown>;
  onError: (error: unknown) => void;
};

/** The form in which a new member takes a name. */
export const useUsernameForm = ({ onCompleted, onError }: Options) => {
  const profile = useMyBaseProfile();
  const user = useUser();
  const [initialValues] = useState<UsernameValues>(() => ({
    username: profile?.username ?? '',
    full_name: getInitFullName(user),
    avatar: getProfileSmallAvatar(profile?.thumbnail),
  }));
  const form = useForm<UsernameValues>({
    initialValues,
    isValidatedOnChange: false,
    rules: (): FormErrors<UsernameValues> => (canSubmit ? {} : { username: UNDECIDED }),
    async onSubmit(submitted) {
      try {
        await onCompleted(submitted, initialValues);
      } catch (error) {
        // Another user may have been quicker to take the name.
        checkAgain();
        onError(error);
      }
    },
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
    handleSubmit: () => void form.submitForm(),
  };
};

/** What the server says of the name as it stands there now; nothing as long as it hasn't. */
const useUsernameVerdict = (username: string, profile: Named | undefined) => {
  const { name, uniq, valid, error, refetch } = useCheckUsername({ username });
  const typed = username.trim();
  const checkAgain = () => void refetch();
  // Nobody has to give up the own name, and a question that got lost is decided when it is saved.
  const isDecided = typed === profile?.username || (name === typed && Boolean(error));
  if (isDecided) return { isUniq: true, isValid: true, checkAgain };
  if (name !== typed) return { isUniq: undefined, isValid: true, checkAgain };
  return { isUniq: uniq, isValid: valid ?? true, checkAgain };
};

/** A name counts as free until the server has said that it isn't. */
const useUsernameFault = (
  username: string,
  { isUniq = true, isValid }: { isUniq?: boolean; isValid: boolean },
) => useUsernameFieldValidation({ isUniq, isValid, username: undefined })(username);

const getFullNameFault = (name: string) => {
  const { length } = name.trim();
  if (length === 0) return 'validations:required';
  return length < SHORTEST_NAME ? 'validations:name_too_short' : undefined;
};
