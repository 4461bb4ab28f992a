import { string } from 'yup';

/** An address at a domain of its own: standards allow `name@example`, but no mail would get there. */
export const getEmailValidation = (message: string) =>
  string()
    .email(message)
    .matches(/\.[^.@]+$/, { message, excludeEmptyString: true });
