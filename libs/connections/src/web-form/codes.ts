/** The results of a login with an API key. */
export const ApiKeyFormErrorCode = {
  AUTHENTICATION_ERROR: 'AUTHENTICATION_ERROR',
  NO_ERROR: 'NO_ERROR',
  SCOPE_ERROR: 'SCOPE_ERROR',
} as const;
export type ApiKeyFormErrorCode = keyof typeof ApiKeyFormErrorCode;

export const EmailPassword2FaFormErrorCode = {
  AUTHENTICATION_ERROR: 'AUTHENTICATION_ERROR',
  INVALID_EMAIL: 'INVALID_EMAIL',
  NO_ERROR: 'NO_ERROR',
  SESSION_EXPIRED: 'SESSION_EXPIRED',
  TWO_FA_EXPIRED: 'TWO_FA_EXPIRED',
  TWO_FA_VALIDATION: 'TWO_FA_VALIDATION',
  UNEXPECTED_ERROR: 'UNEXPECTED_ERROR',
} as const;
export type EmailPassword2FaFormErrorCode = keyof typeof EmailPassword2FaFormErrorCode;

export const PhonePinTanFormErrorCode = {
  AUTHENTICATION_ERROR: 'AUTHENTICATION_ERROR',
  INVALID_PHONE: 'INVALID_PHONE',
  INVALID_PIN: 'INVALID_PIN',
  INVALID_TAN: 'INVALID_TAN',
  LOGIN_EXPIRED: 'LOGIN_EXPIRED',
  NO_ERROR: 'NO_ERROR',
  TOO_MANY_LOGINS: 'TOO_MANY_LOGINS',
} as const;
export type PhonePinTanFormErrorCode = keyof typeof PhonePinTanFormErrorCode;

/** Errors of the web form itself, independent of the input. */
export const WebFormErrorCode = {
  WEBFORM_ALREADY_USED: 'WEBFORM_ALREADY_USED',
  WEBFORM_NOT_FOUND: 'WEBFORM_NOT_FOUND',
} as const;
export type WebFormErrorCode = keyof typeof WebFormErrorCode;

/** Whether the first step is skipped because the server has stored the credentials. */
export const SkipFirstStep = {
  LOADING: 'loading',
  SKIP: 'skip',
  FIRST_STEP: 'first_step',
} as const;
export type SkipFirstStep = (typeof SkipFirstStep)[keyof typeof SkipFirstStep];
