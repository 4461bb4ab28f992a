/** The forms of an account, in a module of their own because the first screens don't need them. */
export { getPasswordValidation, getRepeatPasswordValidation } from './password-rules';
export { getPasswordError, hasErrorField, validateResetPasswordForm } from './server-errors';
export { ChangeEmailFormField, useChangeEmailForm } from './use-change-email-form';
export { ChangePasswordField, useChangePasswordForm } from './use-change-password-form';
export { ForgotPasswordFormField, useForgotPasswordForm } from './use-forgot-password-form';
export { RegistrationFormField, useRegistrationForm } from './use-registration-form';
export { ResetPasswordFormField, useResetPasswordForm } from './use-reset-password-form';
