import { QueryError } from '@korvane/query';
import type { Translate } from '@korvane/translations';
import { includes, isObject, Logger, Toast } from '@korvane/utils';

export const OpenbankingErrorCode = {
  WEB_FORM_ABORTED: 'WEB_FORM_ABORTED',
  ENTITY_EXISTS: 'ENTITY_EXISTS',
  BANK_SERVER_REJECTION: 'BANK_SERVER_REJECTION',
  LOCKED: 'LOCKED',
  UNEXPECTED_ERROR: 'UNEXPECTED_ERROR',
} as const;

/** The error of a bank. */
export type BankError = { code?: string; message?: string; type?: string };

const { BANK_SERVER_REJECTION, ENTITY_EXISTS, LOCKED, UNEXPECTED_ERROR, WEB_FORM_ABORTED } =
  OpenbankingErrorCode;
/** Errors with a translated message. */
const TRANSLATED = [ENTITY_EXISTS, LOCKED, UNEXPECTED_ERROR] as const;
/** The type of errors whose message is written for the bank's customers. */
const FOR_CUSTOMERS = 'BUSINESS';

/** Shows why the connection to a bank has failed. Shows nothing when the user has cancelled. */
export const showErrorMessage = (t: Translate, error: unknown) => {
  if (!isBankError(error)) {
    Logger.error(error);
    return Toast.error();
  }
  const { code, message, type = FOR_CUSTOMERS } = error;
  if (code === WEB_FORM_ABORTED) return;
  const isTechnical = code === BANK_SERVER_REJECTION && type !== FOR_CUSTOMERS;
  if (isTechnical || includes(TRANSLATED, code)) {
    return Toast.error({ text: t(`portfolio_import:finapi_error_${code}`) });
  }
  Toast.error({ text: message });
  if (code !== BANK_SERVER_REJECTION) Logger.error(`failed OB connection: ${message}`);
};

const isBankError = (error: unknown): error is BankError =>
  isObject(error) && !(error instanceof QueryError) && !(error instanceof Error);
