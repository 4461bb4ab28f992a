import { QueryError } from '@korvane/query';

type ErrorSource = 'network' | 'source' | 'custom';

interface ErrorData {
  message: string;
  source: ErrorSource;
  stack?: string;
  context?: string;
}

/** The data of an error for the report. Undefined for a value that is no error. */
export const getErrorData = (value: unknown): ErrorData | undefined => {
  if (value instanceof QueryError) {
    const { message, stack } = value;
    const context = JSON.stringify(value, withoutAnswer);
    return { message: `API: ${message}`, source: 'network', stack, context };
  }
  if (value instanceof Error) {
    return { message: value.message, source: 'source', stack: value.stack };
  }
  if (typeof value === 'string') return { message: value, source: 'custom' };
  if (isRNShareError(value)) return { message: value.error.message, source: 'custom' };
  return undefined;
};

/** An incomplete answer may contain a user's portfolio or a token. */
const withoutAnswer = (name: string, value: unknown) => (name === 'bodyText' ? undefined : value);

/** The system's share sheet reports errors in its own format. */
const isRNShareError = (value: unknown): value is { error: { message: string } } =>
  typeof (value as { error?: { message?: unknown } } | null)?.error?.message === 'string';
