import { ref, string } from 'yup';

const INVALID_PASSWORD = 'validations:password_too_short';
const INVALID_REPEAT_PASSWORD = 'validations:password_not_matching';

export const SHORTEST_PASSWORD = 8;

export const getPasswordValidation = () =>
  string().min(SHORTEST_PASSWORD, INVALID_PASSWORD).required(INVALID_PASSWORD);

/** Wants the same as in the field "password" beside it. */
export const getRepeatPasswordValidation = () =>
  string()
    .oneOf([ref('password')], INVALID_REPEAT_PASSWORD)
    .required(INVALID_REPEAT_PASSWORD);
