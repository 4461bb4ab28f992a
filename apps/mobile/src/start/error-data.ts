import { QueryError } from '@korvane/query';

type ErrorSource = 'network' | 'source' | 'custom';

interface ErrorData {
  message: string;
  source: ErrorSource;
  stack?: string;
  context?: string;
}

/** What a report says about a failure; nothing for a value that describes none. */
export const getErrorData = (value: unknown): ErrorData | undefined => {
  if (value instanceof QueryError) {
    const { message, stack } = value;
    return { message: `API: ${message}`, source: 'network', stack, context: JSON.stringify(value) };
  }
  if (value instanceof Error) {
    return { message: value.message, source: 'source', stack: value.stack };
  }
  if (typeof value === 'string') return { message: value, source: 'custom' };
  if (isShareError(value)) return { message: value.error.message, source: 'custom' };
  return undefined;
};

/** The system's share sheet fails in a way of its own. */
const isShareError = (value: unknown): value is { error: { message: string } } =>
  typeof (value as { error?: { message?: unknown } } | null)?.error?.message === 'string';
