import { ParseTransactionsStatus } from '@korvane/gql';
import {
  type DeviceFile,
  FileTooLarge,
  getGraphQlNativeErrors,
  isTemporaryFailure,
  upload,
  useQueryClient,
} from '@korvane/query';
import { Analytics, Logger } from '@korvane/utils';
import { PARSE_BROKER_STATEMENT } from './documents';
import { ParseError } from './error-message';
import type { Activity, ParsedFile } from './file-items';

const getReportedType = (type: string | null | undefined) => {
  const known = ['csv', 'pdf'].find((format) => type?.toLowerCase().includes(format));
  return known ?? (type || 'unknown');
};

const getReason = (error: unknown) => {
  const [first] = getGraphQlNativeErrors(error) ?? [];
  return first?.message ?? error;
};

/** The API's schema has no type for the lines. */
const isList = (activities: unknown): activities is Activity[] => Array.isArray(activities);

/**
 * Returns a function that uploads a statement and lets the API read it. It never rejects: after a
 * failure, the result contains an error message.
 */
export const useParseBrokerStatement = () => {
  const queryClient = useQueryClient();
  return async ({ variables }: { variables: { file: DeviceFile } }) => {
    const type = getReportedType(variables.file.type);
    const answer = (parseBrokerStatement: ParsedFile) => ({ data: { parseBrokerStatement } });
    const fail = (reason: unknown, errorMessage: string) => {
      Analytics.log('import_file_upload_failed', { type, reason });
      return answer({ status: ParseTransactionsStatus.ERROR, errorMessage, activities: [] });
    };
    const parse = async (file: string) => {
      const { data, error } = await queryClient.mutate(PARSE_BROKER_STATEMENT, {
        variables: { ...variables, file },
        // The API may read a part of a statement.
        errorPolicy: 'all',
      });
      const parsed = data?.parseBrokerStatement;
      if (!parsed) throw error ?? new Error('The API has not read the statement.');
      if (error) Logger.error(error);
      const { status, errorMessage, activities } = parsed;
      if (status === ParseTransactionsStatus.ERROR) {
        return fail(errorMessage, errorMessage || ParseError.NOT_FOUND_ISIN);
      }
      Analytics.log('import_file_uploaded', { type });
      return answer({ status, errorMessage, activities: isList(activities) ? activities : [] });
    };
    const explain = (error: unknown, code: keyof typeof ParseError) => {
      Logger.error(error);
      return fail(getReason(error), ParseError[code]);
    };
    return upload(queryClient, variables.file).then(
      (file) =>
        parse(file).catch((error: unknown) =>
          explain(error, isTemporaryFailure(error) ? 'UPLOAD_FAILED' : 'NOT_FOUND_ISIN'),
        ),
      (error: unknown) =>
        explain(error, error instanceof FileTooLarge ? 'FILE_TOO_LARGE' : 'UPLOAD_FAILED'),
    );
  };
};
