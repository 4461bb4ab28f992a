import { useTranslation } from '@korvane/translations';

export const ParseError = {
  /** The file is too large for the API. */
  FILE_TOO_LARGE: 'file_too_large',
  /** The connection or the API has failed. Nothing is known about the file. */
  UPLOAD_FAILED: 'file_upload_failed',
  /** The file can't be read. */
  NOT_FOUND_ISIN: 'not_found_isin',
  /** The file can be read but contains nothing to import. */
  WRONG_DOCUMENT: 'wrong_document',
} as const;

const TEXT_KEYS = {
  [ParseError.FILE_TOO_LARGE]: 'transactions:file_too_large',
  [ParseError.UPLOAD_FAILED]: 'transactions:file_upload_failed',
  [ParseError.NOT_FOUND_ISIN]: 'transactions:notFoundIsin',
  [ParseError.WRONG_DOCUMENT]: 'transactions:wrong_document',
} as const;

type Translate = (key: (typeof TEXT_KEYS)[keyof typeof TEXT_KEYS]) => string;

const isKnown = (code: string): code is keyof typeof TEXT_KEYS => Object.hasOwn(TEXT_KEYS, code);

/** The message for a file that can't be imported. The API sends a code or a message of its own. */
export const getTransactionErrorMessage = (translate: Translate, code?: string | null) => {
  if (!code) return '';
  return isKnown(code) ? translate(TEXT_KEYS[code]) : code;
};

export const useTransactionErrorMessage = (code?: string | null) => {
  const { t } = useTranslation();
  return getTransactionErrorMessage(t, code);
};
